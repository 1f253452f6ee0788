namespace Torvane;

/// <summary>How a kind of the tech tree is shown.</summary>
/// <param name="Effect">A text with a place for the value.</param>
/// <param name="Factor">What the kind's stat is worth in the figure that a player reads.</param>
sealed record TechLook(string Icon, string Name, string Effect, string Unit = "txt_plus_percent", float Factor = 1)
{
    static readonly TechLook[] all =
    [
        new("ship", "txt_talent_ship_damage", "msg_increase_spaceship_damage"), new("drone", "txt_talent_drone_damage", "txt_increase_drone_damage"),
        new("energy", "txt_tech_energy", "msg_tech_energy", "txt_plus"), new("twin", "txt_tech_twin", "msg_tech_twin"),
        new("target", "txt_tech_rupture", "msg_tech_rupture", Factor: 0.2f), new("skull", "txt_tech_rupture_damage", "msg_tech_rupture_damage"),
        new("shield", "txt_tech_evasion", "msg_tech_evasion"), new("pilot", "txt_tech_pilot", "msg_tech_pilot"),
        new("swords", "txt_tech_merge", "msg_tech_merge"), new("clock", "txt_tech_endurance", "msg_tech_endurance"),
    ];

    public static TechLook Of(TechID tech) => all[(int)tech];

    /// <summary>What so many steps give, as "+6%".</summary>
    public string Worth(TechID tech, int steps) => steps > 0 ? Text(Unit, Write(tech, steps)) : "–";

    /// <summary>Before the first step it tells what that will bring.</summary>
    public string Tell(TechID tech, int steps) => Text(Effect, Write(tech, Math.Max(1, steps)));

    string Write(TechID tech, int steps) => Decimal(TechManager.StatGain[(int)tech] * steps * Factor);
}
