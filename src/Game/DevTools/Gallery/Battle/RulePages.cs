namespace Torvane;

/// <summary>Rules that no enemy of the game needs so far: see what one does before you give it to somebody.</summary>
static class RulePages
{
    [GalleryPage("Enemies/Spare rules")]
    static SceneObject Spare()
    {
        var page = new SceneObject("Rules") { new StarBackground(), new Field() };
        page.Add(Place("at most 20 each half second", new(-1.8f, 3.6f), new Struck { most = 20 }));
        page.Add(Place("no limit", new(1.8f, 3.6f), new Struck()));


        // What lives on for a moment after it has touched the floor, and what does not.
        page.Add(new SceneObject("Floor", Layers.Breaker, at: new(0, -4.4f), tag: "flore")
        {
            new BoxCollider(6.6f, 0.2f), new Body { Kinematic = true }, new SpriteRenderer(6.6f, 0.2f, Color.Hex("#5A4A78")),
        });
        page.Add(Place("stays on the floor", new(-1.8f, -1.9f), new Again { every = 1, act = static () => Drop(-1.8f, 0.7f) }));
        page.Add(Place("ends there", new(1.8f, -1.9f), new Again { every = 1, act = static () => Drop(1.8f, 0) }));
        return page;
    }

    static void Drop(float x, float stays)
    {
        var made = Content.Load("Pools/BullEnemy").Make(new Vector2(x, -2.2f));
        made.Get<EBull>().floorDestroyDelay = stays;
    }

    static SceneObject Place(string name, Vector2 at, params Component[] parts)
    {
        var label = new Label(name, 22, Color.Hex("#CFE6FF"), width: 320, height: 30);
        var place = new SceneObject(name, at: at) { new SceneObject("Name", at: new(0, 1), scale: 0.01f) { label } };
        Array.ForEach(parts, place.Add);
        return place;
    }

    sealed class Again : Component
    {
        public float every;
        public Action act;

        protected override void OnBegin() => Every(every, every, act);
    }

    /// <summary>Is hit ten times a second, and healed when it is nearly dead.</summary>
    sealed class Struck : Component
    {
        public float most;

        protected override void OnBegin()
        {
            var enemy = PoolUtils.Spawn<Enemy>("EnemyHero", Transform.Position);
            enemy.Transform.SetParent(Transform);
            (enemy.maxHp, enemy.hp, enemy.maxDmgTakenHalfSec) = (300, 300, most);
            enemy.Host.SetActive(false);
            enemy.Host.SetActive(true);
            Every(0.5f, 0.1f, () =>
            {
                enemy.AddHealth(-15, DamageType.Pure);
                if (enemy.hp < 30)
                    enemy.HealToFull();
            });
        }
    }
}
