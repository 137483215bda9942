/*
 * Holds the single Neighbours object, built at the first call.
 */
#include "ui/neighbours.h"

Neighbours& neighbours() {
    static Neighbours one;
    return one;
}
