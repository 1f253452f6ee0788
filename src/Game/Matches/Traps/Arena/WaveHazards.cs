namespace Torvane;

/// <summary>The arena's traps as hazards of a wave: they come again and again for as long as it lasts.</summary>
static class WaveHazards
{
    [Template("Hazards/Blasts")]
    static SceneObject Blasts() => Again(0, 8);

    [Template("Hazards/BlackHoles")]
    static SceneObject BlackHoles() => Again(1, 7);

    [Template("Hazards/Poison")]
    static SceneObject Poison() => Again(2, 16);

    [Template("Hazards/Bombers")]
    static SceneObject Bombers() => Again(3, 10);

    [Template("Hazards/Totems")]
    static SceneObject Totems() => Again(4, 20);

    [Template("Hazards/Webs")]
    static SceneObject Webs() => Again(5, 9);

    [Template("Hazards/Ghosts")]
    static SceneObject Ghosts() => Again(6, 26);

    [Template("Hazards/Thunder")]
    static SceneObject Thunder() => Again(7, 24);

    [Template("Hazards/Beams")]
    static SceneObject Beams() => Again(static traps => traps.trapLaser.Active(1), 30);

    [Template("Hazards/Gifts")]
    static SceneObject Gifts() => Again(9, 14);

    /// <summary>Shielded ones, which nothing stops, fall down marked lanes.</summary>
    [Template("Hazards/Wardens")]
    static SceneObject Wardens() => Again(static traps => traps.trapEnemySpawn.Active(), 11);

    /// <summary>Each hides a part of the field for a while, never a bullet.</summary>
    [Template("Hazards/Mists")]
    static SceneObject Mists() => Again(static traps => traps.trapDarkMist.Active(), 8);

    /// <param name="kind">As <see cref="TrapManager.ActiveTrap"/> counts them.</param>
    static SceneObject Again(int kind, float pause) => Again(traps => traps.ActiveTrap(kind), pause);

    /// <param name="pause">From one to the next; no trap is set off again before it is over.</param>
    static SceneObject Again(Action<TrapManager> trap, float pause) => new("Hazard") { new RepeatedTrap { trap = trap, pause = pause } };

    sealed class RepeatedTrap : Component
    {
        const float FirstAfter = 3;

        public Action<TrapManager> trap;
        public float pause;

        protected override void OnEnabled()
        {
            TrapManager.InitInstance();
            Every(FirstAfter, pause, Set);
        }

        protected override void OnDisabled() => Cancel(Set);

        void Set() => trap(TrapManager.instance);
    }
}
