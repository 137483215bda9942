/*
 * Explicitly instantiates townTables for TableReader, generating its code here.
 */
#include "data/table_reader.h"

template void townTables(TableReader&);
