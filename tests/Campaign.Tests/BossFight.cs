namespace Torvane;

/// <summary>A boss of the campaign alone, fought by a ship that cannot die.</summary>
static class BossFight
{
    public const double Longest = 600; // with a ship that nobody has upgraded

    /// <param name="ship">It is as far upgraded as the free ones. The battle begins with the first one all the same: others come as pickups.</param>
    public static void Begin(TestGame game, int level, int difficulty, int ship = 1)
    {
        Sortie.Renew(level).bossDifficulty = difficulty;
        PilotShips.Equip(level, ship);
        game.Load("BossCampaign");
        game.Step(2);
        Player.Instance.canDie = false;
    }

    /// <summary>Stays below the first part that can be hurt, or else below whoever guards the boss, whatever pulls.</summary>
    /// <param name="sway">How far to either side of it.</param>
    public static void Follow(float sway = 0)
    {
        const float Pace = 2.03f, Edge = 3.3f; // in step with no weapon, or some would miss for minutes
        var ship = PlayerController.Instance.Transform;
        ship.Position = ship.Position with { Y = Math.Min(ship.Position.Y, -4) };
        if (Pilot.Targets(ship.Position).MinBy(static enemy => !enemy.boss) is { } target)
            ship.Position = ship.Position with { X = Math.Clamp(target.centerPos.X + sway * MathF.Sin((float)Time.Now * Pace), -Edge, Edge) };
    }
}
