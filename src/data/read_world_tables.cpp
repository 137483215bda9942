/*
 * Explicitly instantiates worldTables for TableReader, generating its code here.
 */
#include "data/table_reader.h"

template void worldTables(TableReader&);
