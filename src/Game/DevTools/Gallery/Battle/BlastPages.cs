/*
 * Plays short effects, each at its own spot under its own name and with its own period. A page is
 * a list of examples, and Page gives each a label whose timer calls the example's action with the
 * spot. Blast, Pooled, Disrupt and PowerSaver make such actions. Blast and PowerSaver keep one
 * object and play it again, while Pooled asks the pool anew each time.
 */
namespace Torvane;

/// <summary>The gallery's pages on explosions, on the signs of special hits, and on what enemies throw.</summary>
static class BlastPages
{
    /// <summary>
    /// The number after each spot is the time in seconds between two showings.
    /// </summary>
    [GalleryPage("Blasts/Sizes")]
    static SceneObject Sizes() => Page(
        ("enemy", new(-1.8f, 3.2f), 1.4f, Blast("OneShotExplosions/Explosion")),
        ("big enemy, rock", new(1.6f, 3.2f), 1.8f, Blast("OneShotExplosions/ExplosionBig")),
        ("mini boss", new(0, -0.4f), 2.2f, Pooled("EffDie")),
        ("by the shared player", new(-1.8f, -4.2f), 1.4f, Blast("OneShotExplosions/Explosion", isShared: true)),
        ("broken shield", new(1.6f, -4.2f), 1.2f, Disrupt()));

    [GalleryPage("Blasts/The player's bomb")]
    static SceneObject PlayersBomb() => Page(("bomb", new(0, -3), 4, Pooled("BombBlast")));

    [GalleryPage("Blasts/Signs")]
    static SceneObject Signs() => Page(
        ("critical hit", new(-2.2f, 3.4f), 1.1f, at =>
        {
            // Two effects make up this sign, the flash and the number, both at the same spot.
            PoolUtils.Spawn("FxCrit", at);
            PoolUtils.Spawn<CritTxt>("CritTxt", at).SetText("1240");
        }
    ),
        ("headshot", new(0, 3.4f), 1.1f, Pooled("FxHeadshot")),
        ("shield pierced", new(2.2f, 3.4f), 1.1f, Pooled("FxShieldPierce")),
        ("evaded", new(-2.2f, 0.2f), 1.1f, Pooled("FxEvade")),
        ("ruptured", new(0, 0.2f), 1.1f, Pooled("FxRupture")),
        ("about to appear", new(2.2f, 0.2f), 1.3f, Pooled("FxNotiTele")),
        ("injected blast", new(-1.2f, -3), 1.2f, Pooled("FxBull6InjExp")),
        ("power saved", new(1.4f, -3), 1.4f, PowerSaver()));

    [GalleryPage("Blasts/Bombs")]
    static SceneObject Bombs() => Page(
        ("bomb", new(-2.2f, 3.6f), 3, at =>
        {
            var bomb = PoolUtils.Spawn<Ebomb>("BombEnemy", at);
            bomb.speed = 1.5f;
            bomb.SetNew(false);
            // The bomb is made ready first and set off 0.7 seconds later, well before the next one
            // comes after 3.
            bomb.After(0.7f, bomb.ActiveBomb);
        }
    ),
        ("danger zone", new(0, 3.6f), 4, at =>
        {
            var bomb = PoolUtils.Spawn<Ebomb>("BombEnemy", at);
            bomb.speed = 1.5f;
            // Apart from its longer period, only this argument sets the danger zone apart from the
            // plain bomb.
            bomb.SetNew(true);
            bomb.After(0.7f, bomb.ActiveBomb);
        }
    ),
        ("dynamite", new(2.2f, 3.6f), 2, at => PoolUtils.Spawn<Ebomb>("DynamiteEnemy", at).DynamiteFire()),
        ("dynamite that floats", new(0, -2.6f), 2, at =>
        {
            var dynamite = PoolUtils.Spawn<Ebomb>("DynamiteEnemy", at);
            dynamite.SetNew(false);
            dynamite.DynamiteFloat();
        }
    ),
        ("grenade", new(-2.2f, 0.6f), 2.5f, at => PoolUtils.Spawn<BulletBomb>("BulletBomb", at).Fire()),
        ("web", new(0, 0.6f), 5, at => PoolUtils.Spawn<BulletBomb>("BulletBomb", at).FireSprider()),
        ("flash gun", new(2.2f, 0.6f), 3, at => PoolUtils.Spawn<BulletFlashGun>("BulletFlashGun", at).Fire(at - new Vector2(1, 3))));

    static SceneObject Page(params (string Name, Vector2 At, float Period, Action<Vector2> Show)[] examples)
    {
        var page = new SceneObject("Blasts") { new StarBackground() };
        foreach (var (name, at, period, show) in examples)
        {
            var label = new Label(name, 26, Color.Hex("#BFF3FF"));
            page.Add(new SceneObject("Name", at: at + new Vector2(0, 1.25f), scale: 0.01f) { label });
            // The timer hangs on the label, so it needs no object of its own. The loop's variables
            // are new in each round, so each lambda keeps its own action and spot.
            label.Every(0.3f, period, () => show(at));
        }
        return page;
    }

    static Action<Vector2> Blast(string path, bool isShared = false)
    {
        // Kept by the returned action, so each example has a blast of its own even when two load
        // the same path.
        WKOneShotExplosion blast = null;
        return at =>
        {
            // The blast is made at the first showing and not while the page is being built.
            // useMultiFx is set then, ahead of the first explosion, and holds for the later ones.
            if (blast == null)
                (blast = Content.Load(path).Make<WKOneShotExplosion>()).useMultiFx = isShared;
            blast.ExplodeAt(at);
        };
    }

    static Action<Vector2> Pooled(string name) => at => PoolUtils.Spawn(name, at);

    static Action<Vector2> Disrupt() => at =>
    {
        // Called before each showing, so the effect does not depend on another scene having set up
        // the manager.
        WKEffectManager.Init();
        WKEffectManager.PlayShieldDisruptEffect(at);
    };

    static Action<Vector2> PowerSaver()
    {
        Animator sign = null;
        return at =>
        {
            // Only the first call uses the spot. Later calls play the same sign from its beginning
            // where it stands, which fits because Page passes the same spot each time.
            if (sign == null)
                sign = PoolUtils.Spawn<Animator>("FxPowerSaver", at);
            sign.Play("PowerSaver", 0);
        };
    }
}
