#pragma once

class UserManager;

/// Developers begin each run with these.
void grantForDevelopers(UserManager& saved);
