namespace Torvane;

/// <summary>What a player may bring into a battle.</summary>
enum Belonging
{
    /// <summary>Skins, wings and drones. Where they stay behind, the field gives others.</summary>
    Looks,
    /// <summary>What he has made stronger. Without it all fly alike.</summary>
    Strength,
    Talents,
    /// <summary>Pilots and expert items.</summary>
    Crew,
    Gears, GoldenShips,
    /// <summary>The one gear that every ship has.</summary>
    Barrier,
    /// <summary>The ship that was chosen to begin with, in the place of the one in use.</summary>
    StartShip,
    ExtraLife,
    /// <summary>These two fall with the first kill.</summary>
    Power, SuperPower,
}
