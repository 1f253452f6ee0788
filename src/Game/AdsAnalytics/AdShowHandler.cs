namespace Torvane;

/// <summary>Goes round a plan of offers and advertisements.</summary>
[StandIn]
public partial class AdShowHandler
{
    public AdShowAction next = AdShowAction.Nothing;

    public AdShowAction GetNextAdShowAction() => next;
}
