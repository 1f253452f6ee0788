namespace Torvane;

/// <summary>One node of the tech tree.</summary>
/// <param name="ChildID">The node below it, which must be complete first; -1 for the root.</param>
/// <param name="OrderId">Its place among the nodes of its kind, from the root.</param>
/// <param name="TotalUpgrade">How many steps it has.</param>
public sealed record TechNode(int ID, int ChildID, TechID TechId, int OrderId, int TotalUpgrade);
