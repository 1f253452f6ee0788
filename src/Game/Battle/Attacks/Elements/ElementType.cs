/*
 * Element names also complete the template names that WKElementalTrail loads, so renaming one
 * breaks that lookup.
 */
namespace Torvane;

public enum ElementType { None, Fire, Ice, Electro, Acid, Radiant, Void }

public enum ElementCounter { None, Stronger, Weaker }
