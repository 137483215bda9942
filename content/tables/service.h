/*
 * Builds a service's first setup from tables whose raid rewards must already be filled.
 */
#pragma once
#include "data/tables.h"
#include "service/first_setup.h"

service::FirstSetup firstSetupOf(const Tables& tables);
