/*
 * Explicitly instantiates fighterTables for TableReader, generating its code here.
 */
#include "data/table_reader.h"

template void fighterTables(TableReader&);
