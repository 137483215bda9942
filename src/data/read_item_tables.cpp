/*
 * Explicitly instantiates itemTables for TableReader, generating its code here.
 */
#include "data/table_reader.h"

template void itemTables(TableReader&);
