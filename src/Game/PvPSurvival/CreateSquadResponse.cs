namespace Torvane;

/// <summary>A squad for survival.</summary>
[StandIn]
public partial class CreateSquadResponse
{
}
