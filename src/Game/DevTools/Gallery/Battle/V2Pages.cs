/*
 * Builds gallery pages on which enemies spawn at fixed places and repeat what makes them special.
 * Each page method hands templates, types or elements to a builder, which sets out one "Place"
 * object per entry with a small component on it. Once the page runs, that component brings its
 * enemy through EnemyPages.Bring at its own position and drives it from there. Each page also
 * holds a Field, which puts the game state on Playing without a level.
 */
namespace Torvane;

/// <summary>The gallery's pages on enemies that do more than fly and shoot.</summary>
static class V2Pages
{
    [GalleryPage("Enemies/Behaviours by the clock")]
    static SceneObject Clock() => Page(V2Enemy.TYPE.TERRORIST, V2Enemy.TYPE.WRAITH, V2Enemy.TYPE.SHIELDER, V2Enemy.TYPE.FEAR);

    [GalleryPage("Enemies/Behaviours at death")]
    static SceneObject Death() => Page(V2Enemy.TYPE.FIRE_PILAR, V2Enemy.TYPE.REINFORCEMENT, V2Enemy.TYPE.POISON_BULL, V2Enemy.TYPE.ELECTRIC_BARRIER);

    /// <summary>Those that live by their own rules once they have flown in.</summary>
    [GalleryPage("Enemies/Turrets")]
    static SceneObject Turrets() => Free("EnemyTurret", "EnemyTower");

    [GalleryPage("Enemies/Roamers")]
    static SceneObject Roamers() => Free("EnemyRoamer", "EnemyLancer", "EnemyLeaper", "EnemyShimmer", "EnemyJuggler", "EnemyJuggler");

    [GalleryPage("Enemies/Growing")]
    static SceneObject Growing() => Free("EnemyTadpole", "EnemyPetard", "EnemyGrownBlister", "EnemyBastion");

    /// <summary>Full of an element each, which falls out of them.</summary>
    [GalleryPage("Enemies/Elements")]
    static SceneObject Elements()
    {
        var page = new SceneObject("Elements") { new Field(), new StarBackground() };
        // Counts through the enum by number, so the elements from Fire to Void have to stay
        // consecutive; each step moves the place 1.15 to the right.
        for (var element = ElementType.Fire; element <= ElementType.Void; element++)
            page.Add(new SceneObject("Place", at: new((int)element * 1.15f - 4, 3.6f)) { new Full { element = element } });
        return page;
    }

    /// <summary>Who is big does not go at once.</summary>
    [GalleryPage("Enemies/Wrecks")]
    static SceneObject Wrecks()
    {
        var page = new SceneObject("Wrecks") { new Field(), new StarBackground() };
        string[] templates = ["EnemyCarrier", "EnemyRegent", "EnemyBastion"];
        // Three templates stand at x = -2.4, 0 and 2.4; a fourth would land at 4.8, outside the
        // room of a page.
        for (var i = 0; i < templates.Length; i++)
            page.Add(new SceneObject("Place", at: new(i * 2.4f - 2.4f, 2)) { new Doomed { template = templates[i] } });
        return page;
    }

    /// <summary>
    /// Brings its enemy anew every 3.5 seconds and has it die after 1.5, which leaves two seconds
    /// to watch the wreck before the next one comes.
    /// </summary>
    sealed class Doomed : Component
    {
        public string template;

        protected override void OnBegin() => Every(0, 3.5f, () =>
        {
            var enemy = EnemyPages.Bring(template, 0, Transform.Position, Transform);
            enemy.wrapper.LocalScale = new(1.8f);
            enemy.After(1.5f, enemy.Die);
        });
    }

    sealed class Full : Component
    {
        public ElementType element;

        protected override void OnBegin() => Every(0, 4.5f, () =>
        {
            var enemy = EnemyPages.Bring("EnemyNew", 2, Transform.Position, Transform);
            // The trail may or may not be on the template already. Its element is set before
            // InitTrail, and the enemy gets the same one for what it drops, so that both match.
            var trail = enemy.Host.GetOrAddComponent<WKElementalTrail>();
            (trail.elemType, enemy.elemDBombType) = (element, element);
            trail.InitTrail();
            trail.ActivateTrail(true, -1);
            enemy.After(1.5f, enemy.Die);
        });
    }

    /// <summary>
    /// Two columns at x = -1.5 and 1.5, filled row by row. The division is between integers:
    /// entries 0 and 1 stand at y = 3, 2 and 3 at y = 1, 4 and 5 at y = -1.
    /// </summary>
    static SceneObject Free(params string[] templates)
    {
        var page = new SceneObject("Free") { new Field(), new StarBackground() };
        for (var i = 0; i < templates.Length; i++)
            page.Add(new SceneObject("Place", at: new(i % 2 * 3 - 1.5f, 3 - i / 2 * 2)) { new Landed { template = templates[i] } });
        return page;
    }

    sealed class Landed : Component
    {
        public string template;

        /// <summary>
        /// Ends the flight in at once, so that the enemy starts on its own rules at its place.
        /// </summary>
        protected override void OnBegin() => EnemyPages.Bring(template, 0, Transform.Position, Transform).eFly.EndMove();
    }

    static SceneObject Page(params V2Enemy.TYPE[] types)
    {
        var page = new SceneObject("Behaviours") { new Field(), new StarBackground() };
        for (var i = 0; i < types.Length; i++)
        {
            // Four types stand at x = -2.7, -0.9, 0.9 and 2.7, by turns high and low so that
            // neighbours have room; a fifth at 4.5 would leave the page.
            var at = new Vector2(i * 1.8f - 2.7f, i % 2 == 0 ? 3.4f : 1.4f);
            page.Add(new SceneObject("Place", at: at) { new Life { type = types[i] } });
            page.Add(DrawingPages.Note(types[i].ToString().ToLowerInvariant().Replace('_', ' '), at + new Vector2(0, 1)));
        }
        return page;
    }

    /// <summary>Comes, waits, dies, and comes again.</summary>
    sealed class Life : Component
    {
        const float Length = 7, Rest = 3;
        /// <summary>
        /// Indexed by the number of the type. A type numbered 8 or above needs an entry here first,
        /// or Live throws.
        /// </summary>
        static readonly int[] looks = [3, 15, 10, 9, 5, 16, 8, 13];

        public V2Enemy.TYPE type;

        protected override void OnBegin() => Run(Live());

        IEnumerator<Wait> Live()
        {
            while (true)
            {
                var enemy = (V2Enemy)EnemyPages.Bring("EnemyNewV2", looks[(int)type], Transform.Position, Transform);
                enemy.Type = type;
                if (type == V2Enemy.TYPE.TERRORIST)
                    enemy.eFly.EndMove();
                yield return Length;
                // The enemy may have gone by its own behaviour within the seven seconds; only one
                // that is still active is made to die. A whole round takes ten seconds.
                if (enemy.Host.Active)
                    enemy.Die();
                yield return Rest;
            }
        }
    }
}
