/*
 * Shows motion by running it on sample objects: each ease on a mark of its own, each kind of tween
 * on a ship, and an animator on a small turret. The eases are drawn on a canvas, whereas the other
 * two pages place their objects in the scene with Page and Note from DrawingPages. The motions
 * start while the page is being built and repeat without further input.
 */
using System.Reflection;
using static Torvane.DrawingPages;

namespace Torvane;

/// <summary>The gallery's pages on eases, tweens and animators.</summary>
static class MotionPages
{
    static readonly Color cyan = Color.Hex("#18E0FF"), gold = Color.Hex("#FFD75E"), dim = Color.Hex("#9FB8DC"), rail = Color.Hex("#1B2E5E");

    [GalleryPage("Motion/Eases")]
    static SceneObject Eases()
    {
        var page = new Canvas("Eases") { new PageBackground() };
        // Takes the eases from the public static fields of Ease, so a new one appears by itself. A
        // field of another type there would fail at the cast. Reflection promises no order for the
        // fields.
        var eases = typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static).Select(f => (f.Name, (Ease)f.GetValue(null))).ToList();
        for (var i = 0; i < eases.Count; i++)
        {
            var (name, ease) = eases[i];
            // Rows go down by 33 from 480, so the thirtieth lies at 480 - 29 * 33 = -477.
            var y = 480 - i * 33;
            page.Add(new Label(name, 22, dim, width: 170, height: 30, align: Align.Right).At(-250, y));
            page.Add(new Image(Picture.White, 420, 3, rail).At(70, y));
            page.Add(new Image(Picture.White, 22, 22, cyan).At(-140, y).Out(out Image mark));
            // The rail is 420 wide around 70, so it reaches from -140 to 280. The mark starts at
            // the first and moves to the second; change one of these numbers and the others must
            // follow.
            mark.Transform.LocalMoveXTo(280, 1.2f).With(ease).Delay(0.4f).Loop();
        }
        return page.Host;
    }

    [GalleryPage("Motion/Tweens")]
    static SceneObject Tweening()
    {
        // Each example below pairs a caption with an action that starts the motion on the ship it
        // is given. The last one ends at scale 0.5 and angle 0, just where the ship begins, so its
        // loop closes without a jump.
        var page = Page("Tweens");
        (string Name, Action<SpriteRenderer> Start)[] examples =
        [
            ("there and back", ship => ship.Transform.MoveXTo(ship.Transform.Position.X + 0.9f, 0.8f).With(Ease.InOutSine).BackAndForth()),
            ("jump", ship => ship.Transform.JumpTo(ship.Transform.Position + new Vector2(0.9f, 0), 0.6f, 2, 1.2f).With(Ease.Linear).BackAndForth()),
            ("follow a way", ship => ship.Transform.MoveAlong([ship.Transform.Position + new Vector2(0.7f, 0.5f), ship.Transform.Position + new Vector2(1, -0.4f)],
                2.5f, closed: true, face: true).With(Ease.Linear).Loop()),
            ("spin", ship => ship.Transform.SpinTo(720, 2).With(Ease.InOutCubic).Loop()),
            ("punch", ship => Again(ship, () => ship.Transform.PunchScale(0.4f, 0.6f))),
            ("shake", ship => Again(ship, () => ship.Transform.ShakePlace(0.8f, 0.15f))),
            ("fade", ship => ship.FadeTo(0, 0.7f).BackAndForth()),
            ("colour", ship => ship.ColorTo(gold, 0.7f).BackAndForth()),
            ("one after another", ship => Tweens.Sequence(ship).Append(ship.Transform.ScaleTo(0.8f, 0.3f)).Join(ship.Transform.LocalTurnTo(90, 0.3f))
                .AppendWait(0.3f).Append(ship.Transform.ScaleTo(0.5f, 0.3f)).Append(ship.Transform.LocalTurnTo(0, 0.5f)).AppendWait(0.4f).Loop()),
        ];
        for (var i = 0; i < examples.Length; i++)
        {
            // Fills rows of three using whole division: example 4 is in column 1 and row 1, at x =
            // -0.4 and y = 0.6.
            var at = new Vector2(-2.6f + i % 3 * 2.2f, 3.6f - i / 3 * 3);
            var ship = new SpriteRenderer("engine/scout");
            page.Add(new SceneObject(examples[i].Name, at: at, scale: 0.5f) { ship });
            page.Add(Note(examples[i].Name, at + new Vector2(0.1f, -1)));
            // Started only after the ship sits in its placed object, because several examples read
            // its position to work out where to go.
            examples[i].Start(ship);
        }
        return page;

        // Repeats a short motion by looping a wait and making the tween afresh on each round. The
        // wait of 1.4 outlasts the punch and the shake, so one is over before the next begins.
        static void Again(SpriteRenderer ship, Action tween) => Tweens.Wait(ship, 1.4f).EachLoop(tween).Loop();
    }

    [GalleryPage("Motion/Animator")]
    static SceneObject Animation()
    {
        var page = Page("Animator");
        // The clips reach the guns by the names "left" and "right". Idle and Fire end on the pose
        // they began with, so they loop smoothly, and in Fire the guns kick back in turn, at 0.1
        // and 0.35.
        var animator = new Animator
        {
            new Clip("Idle", 2, loop: true).Turn("left", (0, 20), (1, 35), (2, 20)).Turn("right", (0, -20), (1, -35), (2, -20)),
            new Clip("Fire", 0.5f, loop: true).Turn("left", (0, 0)).Turn("right", (0, 0)).Move("left", (0, -1.2f, 0), (0.1f, -1.2f, -0.3f), (0.5f, -1.2f, 0))
                .Move("right", (0, 1.2f, 0), (0.25f, 1.2f, 0), (0.35f, 1.2f, -0.3f), (0.5f, 1.2f, 0)),
            new Clip("Hide", 0.6f).Scale("", (0, 1), (0.6f, 0.3f)).Fade("", (0, 1), (0.6f, 0.2f)),
            new FromAny("Idle", If.Is("state", 0)) { Blend = 0.3f },
            new FromAny("Fire", If.Is("state", 1)) { Blend = 0.3f },
            new FromAny("Hide", If.Is("state", 2)),
        };
        // The child names must match those in the clips, and the x of -1.2 and 1.2 must match the
        // Move keys, or the guns would jump aside when firing.
        page.Add(new SceneObject("Turret", at: new(0, 1))
        {
            new SpriteRenderer("engine/scout"), animator,
            new SceneObject("left", at: new(-1.2f, 0), scale: 0.5f) { new SpriteRenderer("engine/scout", "gold") },
            new SceneObject("right", at: new(1.2f, 0), scale: 0.5f) { new SpriteRenderer("engine/scout", "gold") },
        });
        var canvas = new Canvas("Text") { new Label("", 30, cyan).At(0, -150).Out(out Label state) };
        page.Add(canvas.Host);
        page.Add(Note("a number chooses the state; poses melt into one another", new(0, -2.2f)));
        page.Add(new Each(t =>
        {
            // Holds each state for 2.5 seconds and goes round: 6 seconds give 2, which is "Hide",
            // and 7.5 give 3 % 3 = 0, "Idle" again.
            animator.Set("state", (int)(t / 2.5f) % 3);
            state.Text = animator.State;
        }));
        return page;
    }
}
