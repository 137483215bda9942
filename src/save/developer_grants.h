#pragma once

class UserManager;

/// Grants the goods and items that developer mode starts with.
void grantForDevelopers(UserManager& saved);
