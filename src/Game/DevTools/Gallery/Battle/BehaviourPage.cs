/*
 * Lays out a grid of captioned cells, each with a small helper component at work. A builder makes
 * the objects of one cell together with an Act, which calls a delegate at once and then at a fixed
 * interval. The delegate only sets up the situation, by switching, moving or signalling, and the
 * helper does the rest. The Act sits on the cell's outer object, so it goes on running while the
 * objects inside are switched off.
 */
using Torvane.Torm.Utilitys.Data;

namespace Torvane;

/// <summary>Small components that look after an object, each at its work again and again.</summary>
static class BehaviourPage
{
    /// <summary>
    /// One instance is shared by the glowing sprites and the sparks, so a change to it shows in
    /// several cells.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    [GalleryPage("Foundation/Behaviours")]
    static SceneObject Page() => new("Page")
    {
        Cell("The trail begins anew", -1.8f, 3.6f, Comet()),
        Cell("Put away beyond the edge", 1.2f, 3.6f, Stray()),
        Cell("Sparks as long as it shines", -1.8f, 0.8f, Lamp()),
        Cell("Falls, and rises again", 1.8f, 0.8f, Riser()),
        Cell("One comes, the other goes", -1.8f, -2, Shift()),
        Cell("Now here, now there", 1.8f, -2, Markers()),
        Cell("News, until it is read", 0, -4.2f, Notice()),
    };

    static SceneObject Cell(string name, float x, float y, SceneObject shown) => new("Cell", at: new(x, y))
    {
        shown, new SceneObject("Name", at: new(0, -1.1f), scale: 0.01f) { new Label(name, 24, Ink.Ice, 340, 40).Host },
    };

    static SceneObject Comet()
    {
        var tail = new TrailRenderer("engine/trail", 0.3f) { Lifetime = 0.8f };
        var head = new SceneObject("Head") { new SpriteRenderer("engine/flare") { Size = new(0.6f), Look = light }, new WKAutoClearTrail { tr = tail } };
        // The whole comet moves, with the trail on it, while the clearing component sits on the
        // head.
        return new("Comet") { tail, head, new Act { every = 1.6f, Do = (self, _) =>
        {
            // The head is off during the jump back and comes on only at the start, so that the
            // trail is cleared there and does not stretch across the jump. The flight takes 1.2 of
            // the 1.6 seconds.
            head.SetActive(false);
            self.LocalPosition = new(-1.1f, 0.5f);
            head.SetActive(true);
            self.LocalMoveTo(new(1.1f, -0.4f), 1.2f);
        } } };
    }

    static SceneObject Stray()
    {
        var rock = new SceneObject("Rock")
        {
            new SpriteRenderer("engine/disc") { Size = new(0.4f), Color = Ink.Gold },
            new WKAutoDisableOffScreen { offset = new(0.2f, 0.2f) }, new Body { Velocity = new(1.6f, 0) },
        };
        return new("Stray") { rock, new Act { every = 3, Do = (_, _) =>
        {
            // The place is reset before the rock is switched on; otherwise it would come back
            // still beyond the edge.
            rock.Transform.LocalPosition = default;
            rock.SetActive(true);
        } } };
    }

    static SceneObject Lamp()
    {
        // The sparks do not start by themselves, which leaves that to the component on the lamp.
        // They belong to the outer object, so they are not switched off along with the lamp.
        var sparks = new Particles("engine/spark")
        {
            PlayOnEnable = false, Rate = 40, From = Emitter.Circle(0.1f), Speed = (0.6f, 1.4f), Lifetime = (0.4f, 0.8f), Size = 0.14f, Look = light,
        };
        var lamp = new SceneObject("Lamp")
        {
            new SpriteRenderer("engine/glow") { Size = new(1), Color = Ink.Cyan, Look = light }, new WKAutoPlayParticle { ps = sparks },
        };
        return new("Lamp") { sparks, lamp, new Act { every = 1.5f, Do = (_, turn) => lamp.SetActive(turn % 2 == 0) } };
    }

    static SceneObject Riser()
    {
        var sprite = new SpriteRenderer("engine/scout") { Size = new(1) };
        var target = new Enemy { enemy18 = true, isNotInWave = true, excludeAliveEnemies = true, timeDelayAnim = -1, hp = 30, maxHp = 30, sprBody = sprite };
        var host = new SceneObject("Target") { target, sprite };
        // Added to the outer object and not to the target, since the target is switched off while
        // the delay runs.
        var revive = new WKAutoReviveEnemy { target = target, delay = 1.2f };
        return new("Riser") { host, revive, new Act { every = 3, Do = (_, _) =>
        {
            // The enemy is emptied of health and switched off before the revival is queued. With a
            // delay of 1.2 it is back well before the next turn at 3 seconds.
            target.health = 0;
            host.SetActive(false);
            revive.QueueRevive();
        } } };
    }

    static SceneObject Shift()
    {
        var old = new SceneObject("Old", at: new(-0.5f, 0)) { new SpriteRenderer("engine/disc") { Size = new(0.6f), Color = Ink.Green } };
        var next = new SceneObject("New", at: new(0.5f, 0))
        {
            new SpriteRenderer("engine/disc") { Size = new(0.6f), Color = Ink.Cyan }, new WKDeactivateOnEnable { target = old, delay = 0.5f },
        };
        return new("Shift") { old, next, new Act { every = 1.2f, Do = (_, turn) =>
        {
            // On even turns the new disc comes on, and its component puts the old one away after
            // 0.5 seconds. On odd turns the new one goes and the old one is brought back by hand,
            // ready for the next change.
            next.SetActive(turn % 2 == 0);
            if (turn % 2 == 1)
                old.SetActive(true);
        } } };
    }

    static SceneObject Markers()
    {
        var star = new SceneObject("Star", active: false) { new SpriteRenderer("engine/star") { Size = new(0.5f), Color = Ink.Gold, Look = light } };
        // The two lists belong together by index: three of the star, which itself stays inactive
        // as the pattern.
        var stars = new ObjectContainer { MainObjects = [star], Amounts = [3] };
        var marker = new SceneObject("Marker") { new SpriteRenderer("engine/ring") { Size = new(0.7f), Color = Ink.Faint } };
        var spawn = new SpawnObject { container = stars, pos = marker.Transform };
        return new("Markers") { stars, star, marker, spawn, new Act { every = 0.8f, Do = (_, turn) =>
        {
            // The container is set up once, ahead of the first Spawn.
            if (turn == 0)
                stars.OnInit();
            // The last star is taken back before the marker moves, and the next is spawned after,
            // because it takes its place from the marker. The turns give x -0.9, 0 and 0.9.
            spawn.Despawn();
            marker.Transform.LocalPosition = new((turn % 3 - 1) * 0.9f, 0);
            spawn.Spawn();
        } } };
    }

    static SceneObject Notice()
    {
        var dot = new SceneObject("Dot", at: new(0.35f, 0.3f), active: false)
        {
            new SpriteRenderer("engine/disc") { Size = new(0.25f), Color = new(1, 0.25f, 0.3f) },
        };
        var shine = new SceneObject("Shine", active: false) { new SpriteRenderer("engine/glow") { Size = new(1.6f), Color = Ink.Gold, Look = light } };
        var mark = new NotifyVisitingElement { position = NotifyVisitingElement.POSITION.RAVU_MAIN, dot = dot.Transform, vfx = shine };
        return new("Notice")
        {
            shine, new SpriteRenderer("engine/star") { Size = new(0.7f), Color = Ink.Ice }, dot, mark,
            new Act { every = 2, Do = (_, turn) => mark.Accepted(new NotifyVisitor { IsOpen = turn % 2 == 0 }) },
        };
    }

    /// <summary>Does one thing at once, and then every so many seconds.</summary>
    sealed class Act : Component
    {
        public float every;
        /// <summary>
        /// Gets the transform of the Act's own object and the number of the turn, from 0 on. It
        /// must be set before the component begins, as it is called without a test for null.
        /// </summary>
        public Action<Transform, int> Do;

        int turn;

        protected override void OnBegin() => Every(0, every, () => Do(Transform, turn++));
    }
}
