namespace Torvane;

/// <summary>Three pilots who bring something more along when they fly together.</summary>
public sealed record SOPilotSquad(int idSquad, int costSquad)
{
    static readonly int[] costs = [200, 300, 300, 300, 350, 300, 300, 350, 250, 250, 200, 200, 250, 200, 350, 250, 300, 300, 350, 350];

    public static readonly SOPilotSquad[] All = [.. costs.Select(static (cost, index) => new SOPilotSquad(index + 1, cost))];

    /// <summary>The second is its captain.</summary>
    public readonly int[] pilot = SOPilot.Members((PilotSquad)idSquad);

    public string squadName => Text("txt_squad" + idSquad);

    public string squadSkill => Text("txt_squad_skill" + idSquad);

    public bool IsComplete => pilot.All(static member => PilotManager.GetPilotUnlock(member) == 1);
}
