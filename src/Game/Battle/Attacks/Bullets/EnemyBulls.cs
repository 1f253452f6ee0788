namespace Torvane;

/// <summary>The bullets that enemies' shots send out: a player must tell them apart at a glance.</summary>
public static class EnemyBulls
{
    public static Template Orb => Content.Load("EnemyBulls/Orb");

    /// <summary>Small and many.</summary>
    public static Template Pearl => Content.Load("EnemyBulls/Pearl");

    /// <summary>Narrow and fast.</summary>
    public static Template Needle => Content.Load("EnemyBulls/Needle");

    /// <summary>A crescent, wide and slow.</summary>
    public static Template Blade => Content.Load("EnemyBulls/Blade");

    /// <summary>Spins.</summary>
    public static Template Star => Content.Load("EnemyBulls/Star");

    /// <summary>Follows the ship.</summary>
    public static Template Seeker => Content.Load("EnemyBulls/Seeker");

    /// <summary>Large and slow.</summary>
    public static Template Heavy => Content.Load("EnemyBulls/Heavy");

    /// <summary>As heavy, of dark iron: shots that sweep bullets away leave it.</summary>
    public static Template Iron => Content.Load("EnemyBulls/Iron");

    /// <summary>A needle that goes through the shield booster.</summary>
    public static Template Bodkin => Content.Load("EnemyBulls/Bodkin");

    /// <summary>Opens into a ring.</summary>
    public static Template Burr => Content.Load("EnemyBulls/Burr");

    /// <summary>Opens into burrs.</summary>
    public static Template DoubleBurr => Content.Load("EnemyBulls/DoubleBurr");

    /// <summary>Heats the ship.</summary>
    public static Template Heat => Content.Load("EnemyBulls/Heat");

    /// <summary>Comes back from the walls that <see cref="Cushions"/> put up.</summary>
    public static Template Rebound => Content.Load("EnemyBulls/Rebound");

    /// <summary>Grows on its way.</summary>
    public static Template Swelling => Content.Load("EnemyBulls/Swelling");

    /// <summary>A hollow one: it does not kill, but numbs.</summary>
    public static Template Numb => Content.Load("EnemyBulls/Numb");

    /// <summary>It turns the controls about.</summary>
    public static Template Dizzy => Content.Load("EnemyBulls/Dizzy");

    /// <summary>Another hollow one: it cools.</summary>
    public static Template Flake => Content.Load("EnemyBulls/Flake");

    // Hollow ones, too: BossAttacks.Status sends them, and nothing else flies meanwhile.

    /// <summary>The ship stands in ice.</summary>
    public static Template Ice => Content.Load("EnemyBulls/Ice");

    /// <summary>A short <see cref="Dizzy"/>.</summary>
    public static Template Daze => Content.Load("EnemyBulls/Daze");

    /// <summary>The ship drifts, and its pilot does not dare to fire.</summary>
    public static Template Fear => Content.Load("EnemyBulls/Fear");

    /// <summary>The gun is silent.</summary>
    public static Template Jam => Content.Load("EnemyBulls/Jam");

    /// <summary>Shields go down, and the ship jerks.</summary>
    public static Template Disrupt => Content.Load("EnemyBulls/Disrupt");

    /// <summary>The ship neither flies nor fires.</summary>
    public static Template Stun => Content.Load("EnemyBulls/Stun");
}
