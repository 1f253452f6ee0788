/*
 * Registers one gallery page for each trap, and each goes through the lower Page method, which has
 * TrapPages build it from a start action and a period in seconds. The generic Page supplies the
 * usual action, Activate(1) on the trap of type T. Where a page asks for enemies, a Company is
 * added that brings six in each period and kills them at even intervals.
 */
namespace Torvane;

/// <summary>The gallery's pages on what the other players' ships, boosters and costumes do to a field: one for each. Some of it needs enemies.</summary>
static class AttackPages
{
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
    [GalleryPage("Traps/Neon 1")] static SceneObject Neon1() => Page<WKTrapPvpCyberpunk1>(10);
    [GalleryPage("Traps/Neon 2")] static SceneObject Neon2() => Page<WKTrapPvpCyberpunk2>(10);
    [GalleryPage("Traps/Neon 3")] static SceneObject Neon3() => Page<WKTrapPvpCyberpunk3>(10);
    [GalleryPage("Traps/Neon 4")] static SceneObject Neon4() => Page<WKTrapPvpCyberpunk4>(10);
    [GalleryPage("Traps/Neon 5")] static SceneObject Neon5() => Page<WKTrapPvpCyberpunk5>(9);
    [GalleryPage("Traps/Neon 6")] static SceneObject Neon6() => Page<WKTrapPvpCyberpunk6>(8, true);
    /// <summary>
    /// The two boosters start by Demo instead of Activate(1), so they pass their own action.
    /// </summary>
    [GalleryPage("Traps/Booster Dragonfire")] static SceneObject Dragonfire() => Page(static traps => traps.Trap<WKTrapPvpBombDragonfire>().Demo(), 8);
    [GalleryPage("Traps/Booster Didivar Irevi")] static SceneObject Didivar() => Page(static traps => traps.Trap<WKTrapPvpDidivarIrevi>().Demo(), 9);
    [GalleryPage("Traps/Costume Clovers")] static SceneObject Clovers() => Page<TrapCloverBuff>(26, true);
    [GalleryPage("Traps/Costume Arrow")] static SceneObject Arrow() => Page<WkTrapPvpValentine25Arrow>(4);

    /// <summary>
    /// The lambda captures nothing: the type argument alone tells which trap is started, and T must
    /// be both a component and an IRivalTrap.
    /// </summary>
    static SceneObject Page<T>(float period, bool withEnemies = false) where T : Component, IRivalTrap => Page(static traps => traps.Trap<T>().Activate(1), period, withEnemies);

    static SceneObject Page(Action<TrapManager> start, float period, bool withEnemies = false)
    {
        var page = TrapPages.Page(start, period);
        // Company gets the same period as the page, so that a new group comes as often as the
        // period given to TrapPages.
        if (withEnemies)
            page.Add(new Company { period = period });
        return page;
    }

    /// <summary>Some enemies, who die one after another.</summary>
    sealed class Company : Component
    {
        /// <summary>
        /// Has to be set before OnBegin and be more than 1, or the waits in Live would not be
        /// positive.
        /// </summary>
        public float period;

        protected override void OnBegin() => Every(0, period, () => Run(Live()));

        IEnumerator<Wait> Live()
        {
            const int Count = 6;
            // Two rows of three: x is -2, 0 and 2, y is 4.6 for the first three and 3 for the
            // others.
            Enemy[] enemies = [.. Enumerable.Range(0, Count).Select(i => EnemyPages.Bring("EnemySquid", i, new(i % 3 * 2 - 2, 4.6f - i / 3 * 1.6f), Transform))];
            foreach (var enemy in enemies)
            {
                // The last second of a period is kept free of deaths. With a period of 8 the wait
                // is 7 / 6, about 1.17 s, so the sixth enemy falls at about 7 s, one second before
                // the next six come.
                yield return (period - 1) / Count;
                enemy.TakeDamageByLazer(1e6f, 0, DamageType.Beam, 1);
            }
        }
    }
}
