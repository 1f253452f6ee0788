/*
 * Shows a second pair of wings in place of the ship's super wing and can hand over between the
 * two. Build assembles the scene object: feathers under "Upper" and "Lower", a halo, drifting
 * stars, and an animator whose clips scale those two nodes by name. Swap drives the handover
 * through the animator's "Out" flag and the intro and outro of normalWings. Enabling it plays a
 * sound while a GameManager exists; otherwise it starts the endless loop that calls Swap.
 */
namespace Torvane;

/// <summary>The wings of the celestial blessing. In a battle they take the super wing's place; on a menu the two take turns.</summary>
public sealed class CelestialBlessingWing : Component
{
    const float First = 4, Turn = 7;

    public SuperWingController normalWings;     // may be missing
    public Animator anim;
    public Particles fx;
    public SceneObject[] augParts = [];
    public int forceAugment = -1;               // 0 plain, 1 augmented; below that as the player has them

    protected override void OnEnabled()
    {
        CheckAugment();
        if (GameManager.hasInstance)
            SoundManager.Instance.PlaySoundFx("Revive");
        else
            Run(TakeTurns());
    }

    public void CheckAugment()
    {
        // Any negative forceAugment asks ItemManager, 0 hides the parts, and every other value
        // shows them.
        var isAugmented = forceAugment < 0 ? ItemManager.GetSupportAugmented_CelestialBlessing() : forceAugment != 0;
        foreach (var part in augParts)
            part.SetActive(isAugmented);
    }

    public void Swap(bool toNormal)
    {
        // The flag stays on until the next Swap, and it must be cleared before "Intro" starts,
        // because the FromAny rule leads to "Fold" from whatever clip is playing while "Out" is
        // on.
        anim.Set("Out", toNormal);
        if (toNormal)
        {
            normalWings?.PlayIntro();
            return;
        }
        anim.Play("Intro", 0);
        fx.Play();
        normalWings?.PlayOutro();
    }

    public void SetInactive()
    {
        // "Disabled" holds both pairs at scale 0 and loops without a next clip, so the wings stay
        // hidden until Swap plays "Intro".
        anim.Play("Disabled", 0);
        fx.Stop();
    }

    IEnumerator<Wait> TakeTurns()
    {
        // Only the first showing of the normal wing is shorter: it appears at 0, the blessing at
        // 4, the normal wing again at 11, the blessing at 18.
        for (var pause = First; ; pause = Turn)
        {
            Swap(toNormal: true);
            yield return pause;
            Swap(toNormal: false);
            yield return Turn;
        }
    }

    [Template("Wings/WingCelestialBlessing")]
    static SceneObject Build()
    {
        const float Size = 42;
        const int Behind = -6;
        var light = new Look { Additive = 1 };
        var stars = new Particles("engine/star")
        {
            Rate = 16, From = Emitter.Box(6, 3), Lifetime = (0.6f, 1.2f), Speed = 0, Gravity = new(0, 0.9f),
            Size = (0.12f, 0.34f), InWorld = false, Look = light, Order = Behind + 2,
            Colors = new Gradient(Color.White, Color.Hex("#8F9CFF")).Fade((0, 0), (0.3f, 1), (1, 0)),
        };
        // The halo goes into the "Upper" pair, so it folds and unfolds with it, while CheckAugment
        // switches it on its own.
        var halo = new SceneObject("Halo", at: new(0, 2.1f)) { new SpriteRenderer("engine/ring") { Size = new(2.6f, 1), Look = light, Order = Behind + 1 } };
        var wing = new CelestialBlessingWing
        {
            fx = stars, augParts = [halo],
            anim = new()
            {
                new Clip("Intro", 0.6f).Scale("Upper", (0, 0.1f), (0.4f, 1.1f), (0.6f, 1)).Scale("Lower", (0, 0.1f), (0.2f, 0.1f), (0.5f, 1.1f), (0.6f, 1))
                    .Next("Idle"),
                new Clip("Idle", 2.4f, loop: true).Scale("Upper", (0, 1), (1.2f, 1.06f), (2.4f, 1)).Scale("Lower", (0, 1), (1.2f, 0.94f), (2.4f, 1)),
                new Clip("Fold", 0.5f).Scale("Upper", (0, 1), (0.5f, 0)).Scale("Lower", (0, 1), (0.5f, 0)),
                new Clip("Disabled", 1, loop: true).Scale("Upper", (0, 0)).Scale("Lower", (0, 0)),
                new FromAny("Fold", If.On("Out")),
            },
        };
        return new("WingCelestialBlessing", scale: Size)
        {
            wing, wing.anim, Pair("Upper", 14, 1.12f, halo), Pair("Lower", -34, 0.8f), new SceneObject("Stars") { stars },
        };

        // Builds a mirrored pair. The clips find it by its name, and the left side gets the
        // negative offset and turn plus a flipped picture: "Upper" has its wings at -0.2 and 0.2,
        // turned by -14 and 14.
        SceneObject Pair(string name, float turn, float size, SceneObject more = null)
        {
            var pair = new SceneObject(name) { more };
            foreach (var side in new[] { -1, 1 })
                pair.Add(new SceneObject("Wing", at: new(side * 0.2f, 0), turn: side * turn, scale: size)
                {
                    new SpriteRenderer("wings/feathers", "pearl") { FlipX = side < 0, Order = Behind, Color = Color.White.Fade(0.7f), Look = light },
                });
            return pair;
        }
    }
}
