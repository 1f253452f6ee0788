/*
 * Builds pages that each start one attack over and over at a fixed period. The short methods only
 * choose what to start: a trap type that is activated, a trap's Demo, or a method of the
 * TrapManager itself. All of them go through the private Page, which hands the action to TrapPages
 * and adds a Company of enemies where asked. The Company keeps its own timer, so it must be given
 * the same period as the attack to stay in step with it.
 */
namespace Torvane;

/// <summary>The gallery's pages on what the other players' ships, boosters and costumes do to a field: one for each. Some of it needs enemies.</summary>
static class AttackPages
{
    /// <summary>
    /// The number is the period in seconds, and true, where it is given, adds a Company. A trap
    /// named as a type argument is started with Activate(1).
    /// </summary>
    [GalleryPage("Traps/Ship 1 EMP")] static SceneObject Emp() => Page<WKTrapPvpEmp>(12);
    [GalleryPage("Traps/Ship 2 Storm")] static SceneObject Storm() => Page<WKTrapPvpBulletStorm>(14);
    [GalleryPage("Traps/Ship 3 Turrets")] static SceneObject Turrets() => Page<WKTrapPvpDrone>(10);
    [GalleryPage("Traps/Ship 4 Arrows")] static SceneObject Arrows() => Page<WKTrapPvpArrow>(12);
    [GalleryPage("Traps/Ship 5 Chain lightning")] static SceneObject Chain() => Page<WKTrapPvpChainLightning>(9);
    [GalleryPage("Traps/Ship 6 Fragments")] static SceneObject Fragments() => Page<WKTrapPvpDeadFrag>(8, true);
    [GalleryPage("Traps/Ship 7 Snow")] static SceneObject Snow() => Page<WKTrapPvpLetItSnow>(12);
    [GalleryPage("Traps/Ship 8 Laser shields")] static SceneObject LaserShields() => Page<WKTrapPvpLaserShield>(14, true);
    [GalleryPage("Traps/Ship 9 Bomber")] static SceneObject Bomber() => Page<WKTrapPvpLaserBomber>(12);
    [GalleryPage("Traps/Ship 11 Ice")] static SceneObject Ice() => Page<WKTrapPvp115>(12);
    [GalleryPage("Traps/Ship 12 Shields and storm")] static SceneObject ShieldsAndStorm() => Page<WKTrapPvp125>(15, true);
    [GalleryPage("Traps/Ship 14 Fear")] static SceneObject Fear() => Page<WKTrapPvpSpectralWrath>(7);
    /// <summary>
    /// Page&lt;T&gt; can only call Activate(1), so a trap that is to run its Demo passes an action
    /// instead.
    /// </summary>
    [GalleryPage("Traps/Neon 1")] static SceneObject Neon1() => Page(static traps => traps.Trap<WKTrapPvpCyberpunk1>().Demo(), 10);
    [GalleryPage("Traps/Neon 2")] static SceneObject Neon2() => Page(static traps => traps.Trap<WKTrapPvpCyberpunk2>().Demo(), 10);
    [GalleryPage("Traps/Neon 3")] static SceneObject Neon3() => Page(static traps => traps.Trap<WKTrapPvpCyberpunk3>().Demo(), 10);
    [GalleryPage("Traps/Neon 4")] static SceneObject Neon4() => Page(static traps => traps.Trap<WKTrapPvpCyberpunk4>().Demo(), 10);
    [GalleryPage("Traps/Neon 5")] static SceneObject Neon5() => Page<WKTrapPvpCyberpunk5>(9);
    [GalleryPage("Traps/Neon 6")] static SceneObject Neon6() => Page<WKTrapPvpCyberpunk6>(8, true);
    [GalleryPage("Traps/Booster Dragonfire")] static SceneObject Dragonfire() => Page(static traps => traps.Trap<WKTrapPvpBombDragonfire>().Demo(), 8);
    [GalleryPage("Traps/Booster Didivar Irevi")] static SceneObject Didivar() => Page(static traps => traps.Trap<WKTrapPvpDidivarIrevi>().Demo(), 9);
    [GalleryPage("Traps/Costume Clovers")] static SceneObject Clovers() => Page<TrapCloverBuff>(26, true);
    [GalleryPage("Traps/Costume Arrow")] static SceneObject Arrow() => Page<WkTrapPvpValentine25Arrow>(4);

    /// <summary>
    /// Here the manager is called directly, without fetching a trap by its type.
    /// </summary>
    [GalleryPage("Traps/Wing 6 Shields")] static SceneObject Shields() => Page(static traps => traps.ActiveShield(5), 9, true);
    [GalleryPage("Traps/Ship 7 Frozen enemies")] static SceneObject Frozen() => Page(static traps => traps.ActiveFrozen(), 9, true);

    [GalleryPage("Traps/Wing 8 Bombs")]
    static SceneObject Bombs()
    {
        // The page and the Company share this constant, since two different periods would drift
        // apart. The Company is added by hand because it needs isFire; passing withEnemies as well
        // would bring a second one.
        const float Period = 9;
        var page = Page(static traps => traps.ActiveBombBullet(), Period);
        page.Add(new Company { period = Period, isFire = true });
        return page;
    }

    [GalleryPage("Traps/Ship 15 Wormhole")]
    static SceneObject Wormhole()
    {
        // The enemies leave the hole at the start and need 1 second to reach their places, well
        // within the 4 passed to Show.
        const float Period = 8, Open = 4;
        var page = Page(static traps => traps.Trap<WKTrapPvpWormhole>().Show(Open), Period);
        page.Add(new Company { period = Period, from = new(0, 4) });
        return page;
    }

    /// <summary>
    /// A page is a method without parameters, so each drone gets its own, which passes its number
    /// on.
    /// </summary>
    [GalleryPage("Traps/Drone 1")] static SceneObject Drone1() => Drone(1);
    [GalleryPage("Traps/Drone 2")] static SceneObject Drone2() => Drone(2);
    [GalleryPage("Traps/Drone 3")] static SceneObject Drone3() => Drone(3);
    [GalleryPage("Traps/Drone 4")] static SceneObject Drone4() => Drone(4);
    [GalleryPage("Traps/Drone 5")] static SceneObject Drone5() => Drone(5);
    [GalleryPage("Traps/Drone 6")] static SceneObject Drone6() => Drone(6);
    [GalleryPage("Traps/Drone 7")] static SceneObject Drone7() => Drone(7);
    [GalleryPage("Traps/Drone 8")] static SceneObject Drone8() => Drone(8);
    [GalleryPage("Traps/Drone 9")] static SceneObject Drone9() => Drone(9);
    [GalleryPage("Traps/Drone 10")] static SceneObject Drone10() => Drone(10);
    [GalleryPage("Traps/Drone 11")] static SceneObject Drone11() => Drone(11);
    [GalleryPage("Traps/Drone 12")] static SceneObject Drone12() => Drone(12);
    [GalleryPage("Traps/Drone 13")] static SceneObject Drone13() => Drone(13);
    [GalleryPage("Traps/Drone 14")] static SceneObject Drone14() => Drone(14);
    [GalleryPage("Traps/Drone 15")] static SceneObject Drone15() => Drone(15);

    /// <summary>The attack of a drone in its three looks, one after another.</summary>
    static SceneObject Drone(int drone)
    {
        const int Stays = 15;
        // Lives in the lambda below, so each newly built page begins with the first look again.
        var skin = 0;
        // The skins run 2, 4, 6 and then 2 again: 0 * 2 + 2, 1 * 2 + 2, 2 * 2 + 2. All three have
        // been seen after 45 seconds.
        return Page(traps => traps.ActiveSkillDrone(drone, isTry: true, skin: skin++ % 3 * 2 + 2, evolveLevel: 0), Stays);
    }

    static SceneObject Page<T>(float period, bool withEnemies = false) where T : Component, IRivalTrap =>
        Page(static traps => traps.Trap<T>().Activate(1), period, withEnemies);

    static SceneObject Page(Action<TrapManager> start, float period, bool withEnemies = false)
    {
        var page = TrapPages.Page(start, period);
        if (withEnemies)
            page.Add(new Company { period = period });
        return page;
    }

    /// <summary>Some enemies, who die one after another.</summary>
    sealed class Company : Component
    {
        /// <summary>
        /// Must be set before the component begins, and be more than 1, because Live shares out
        /// period - 1 seconds among the enemies.
        /// </summary>
        public float period;
        /// <summary>
        /// Chooses the enemy's kind and is also passed on to Bring.
        /// </summary>
        public bool isFire;

        /// <summary>Where the enemies come from.</summary>
        public Vector2? from;

        /// <summary>
        /// Each round starts a new Live. Its waits add up to period - 1, so one company is through
        /// a second before the next arrives.
        /// </summary>
        protected override void OnBegin() => Every(0, period, () => Run(Live()));

        IEnumerator<Wait> Live()
        {
            const int Count = 6;
            // The array is filled at once, so all six stand there before the first wait. They form
            // two rows of three: i = 5 gives (2, 3).
            Enemy[] enemies = [.. Enumerable.Range(0, Count).Select(i => EnemyPages.Bring(isFire ? "EnemyGun" : "EnemySquid",
                i, new(i % 3 * 2 - 2, 4.6f - i / 3 * 1.6f), Transform, isFire: isFire))];
            if (from is { } hole)
                foreach (var enemy in enemies)
                {
                    // Bring has already put the enemy in its final place. That place is noted
                    // before the enemy is moved to the hole, and is then the goal of its flight.
                    var place = enemy.Transform.Position;
                    enemy.Transform.Position = hole;
                    enemy.Transform.MoveTo(place, 1);
                }
            foreach (var enemy in enemies)
            {
                // The wait comes before the blow, so even the first enemy lives for a while. With
                // a period of 8 it is 7 / 6, about 1.17 seconds, just after the flight from a hole
                // has ended.
                yield return (period - 1) / Count;
                enemy.TakeDamageByLazer(1e6f, 0, DamageType.Beam, 1);
            }
        }
    }
}
