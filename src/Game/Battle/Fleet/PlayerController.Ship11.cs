/*
 * Fires the weapons of ship 11. Fire11 lets one volley through per pause and counts them: the
 * count decides when rockets, blasts and specials come. Fire11_Sub sends the needles and does not
 * look at that pause. Both go through Fire11_Main, which starts a coroutine for each shot, so that
 * delayed shots leave from where the ship is by then. Lances, rockets and blasts share
 * dmgCurrent11, which only a volley of lances sets.
 */
namespace Torvane;

/// <summary>
/// Ship 11: needles all the time, and once a second lances from up to seven places, one step after another, which go through everything. Each eleventh time
/// frost or fire takes their place. One skin strikes with both hands in turn.
/// </summary>
public partial class PlayerController
{
    /// <summary>Where a shot leaves the ship. Needles stray a little.</summary>
    public enum PosFireMain11 { CENTER, LEFT1, LEFT2, LEFT3, RIGHT1, RIGHT2, RIGHT3, CENTER_EVOLVE }

    const int Ship11Box = 8, RocketBox = 3, SpecialAfter = 10, FrostSpecial = 1, FireSpecial = 2;

    /// <summary>
    /// Read by the number of a PosFireMain11 value, so both must keep the same order and length.
    /// </summary>
    static readonly float[] columns11 = [0, -0.4f, -0.55f, -0.7f, 0.4f, 0.55f, 0.7f, 0];

    public bool isFireMain11;                   // the last lances are less than a second old
    /// <summary>
    /// Seconds between volleys, and also the wait between a special's first glow and its effect.
    /// </summary>
    public float waitFireMain11 = 1;
    public int countSpecial11;                  // how many times lances flew since the last special
    public float dmgCurrent11;
    public bool isFireExplosion;                // the next blast is the one of fire
    public AOEDamage fireExplosion11, iceExplosion11;
    public SceneObject fxSpecialFrost11, fxSpecialFire11, fxShield11;
    public Transform posRocket11_left, posRocket11_right;

    /// <summary>
    /// On the clock of Time.Now. Fire11 does nothing before this moment.
    /// </summary>
    double lancesReadyAt;

    static int Ship11Skin => ItemManager.GetSpaceshipSkinIndex(11);

    public void Fire11(int level)
    {
        const int BothHands = 4, Third = 3;
        isFireMain11 = Time.Now < lancesReadyAt;
        if (isFireMain11)
            return;
        // Set before the special is chosen, so a special takes up a whole pause as well.
        lancesReadyAt = Time.Now + waitFireMain11;
        // Looks at the count before it goes up, so it strikes at 0, 3, 6 and 9. The blast uses the
        // damage of the volley before.
        if (Ship11Skin == BothHands && countSpecial11 % Third == 0)
            Strike11();
        if (countSpecial11 >= SpecialAfter)
        {
            countSpecial11 = 0;
            var isFrost = Rand.Range(0, 2) == 1;
            (isFrost ? fxSpecialFrost11 : fxSpecialFire11)?.SetActive(true);
            // The glow starts now and the effect follows after the wait. No lances fly this time,
            // and the count starts again at 0.
            Run(WaitSpecialMain11(isFrost ? FrostSpecial : FireSpecial, level));
            return;
        }
        countSpecial11++;
        dmgCurrent11 = dmgMain11[level] * 0.5f;
        // Looks at the count after it went up, so rockets fly with volleys 3, 6 and 9, and the
        // blasts come one volley later.
        if (countSpecial11 % Third == 0)
            FireRockets11(level);
        foreach (var lance in ElementLord.Lances[level])
            Fire11_Main(1, lance.Column, dmgCurrent11, lance.Speed, lance.Delay, lance.Scale);
        if (SoundManager.instanceExists)
            SoundManager.Instance.PlaySoundFx("Lances");
    }

    /// <summary>Needles, all at once.</summary>
    public void Fire11_Sub(int level)
    {
        // Drawn once for the whole volley, so that all its needles leave together.
        var delay = Rand.Range(0f, 0.1f);
        if (IsEvolved)
            Fire11_Main(Math.Min(level + 12, 25), PosFireMain11.CENTER_EVOLVE, dmgMain11_2[level] * 0.5f, 34, delay, 1.2f);
        else
            Fire11_Main(level < SUPER_LEVEL_BULL ? level / 2 + 4 : 11, PosFireMain11.CENTER, dmgMain11_2[level], 32, delay, 0.9f + 0.02f * level);
    }

    /// <param name="needles">A single one is a lance.</param>
    public void Fire11_Main(int needles, PosFireMain11 pos, float dmg, float speed, float timedelay, float scale)
    {
        // Each coroutine gets the whole number, not its own place, because a number of 1 is what
        // makes the shot a lance.
        for (var i = 0; i < needles; i++)
            Run(Fire11_Main_Cor(needles, pos, dmg, speed, timedelay, scale));
    }

    IEnumerator<Wait> Fire11_Main_Cor(int needles, PosFireMain11 pos, float dmg, float speed, float timedelay, float scale)
    {
        if (timedelay > 0)
            yield return timedelay;
        var stray = needles == 1 ? 0 : pos switch { PosFireMain11.CENTER => 0.25f, PosFireMain11.CENTER_EVOLVE => 0.8f, _ => 0 };
        // Read after the delay, so the shot starts at the ship's present place. Each needle draws
        // its own stray, up to 0.25 to a side, or 0.8 when evolved.
        var place = mTransform.Position + new Vector2(columns11[(int)pos] + Rand.Range(-stray, stray), 0);
        var damage = ShotDamage(11, dmg) * (super ? dmgSuperWing : 1);
        if (needles == 1)
        {
            var lance = PoolUtils.Spawn<BulletController>("BulletMain11", place);
            lance.setBull(-1, Ship11Box, damage, speed, type: BulletController.BULLET_MAIN_11);
            lance.mSpriteRenderer.Picture = BulletController.OfSkin(ElementLord.LancePictures, 11);
            yield break;
        }
        var needle = PoolUtils.Spawn<BulletController>(Bullet, place);
        needle.setBullet(damage, speed, type: BulletController.BULLET_SUB_11);
        needle.mSpriteRenderer.Picture = BulletController.OfSkin(WKBulletConfig.instance.ship11_bullMain_sprites, 11);
        Scale(needle, super ? bullScaleSuper : scale);
    }

    /// <param name="dir">Its target.</param>
    IEnumerator<Wait> RocketShip11(bool left, float rot, float dmg, float delay, Transform dir)
    {
        const float Speed = 10;
        if (delay > 0)
            yield return delay;
        // The place of launch is read after the delay, while the target was already chosen when
        // the coroutine was made.
        var rocket = PoolUtils.Spawn<BulletController>("BulletRocket11", (left ? posRocket11_left : posRocket11_right).Position, rot);
        rocket.setBull(-1, RocketBox, ShotDamage(11, dmg) * (super ? dmgSuperWing : 1), Speed, dir, BulletController.BULLET_ROCKET_11);
        rocket.mSpriteRenderer.Picture = BulletController.OfSkin(ElementLord.RocketPictures, 11);
    }

    IEnumerator<Wait> WaitSpecialMain11(int type, int level)
    {
        const int ShieldBreaker = 1;
        const float Slower = 0.7f;
        // Both specials wait here, while the glow that Fire11 switched on is seen.
        yield return waitFireMain11;
        if (type == FireSpecial)
        {
            SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_SHIP11_FIRE);
            // Burns with the damage of the level at which the special was fired, even if the level
            // has changed during the wait.
            if (player != null)
                PoolUtils.Spawn<WKBurningZone>(player.fxBurningWing, default).dmgPerSec = dmgFireBurn11[level];
            yield break;
        }
        SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_SHIP11_FROST);
        fxShield11?.SetActive(true);
        if (player != null)
            player.shieldPulseIce_ps.Play();
        // Goes through a copy, so the list may change while shields are broken. Enemies that come
        // later are not slowed.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
        {
            // Bosses keep their speed. The factor builds up: an enemy caught by two frosts is left
            // with 0.49.
            if (!enemy.boss)
                enemy.speedBullet *= Slower;
            // Stands outside the test for bosses, so this skin breaks their shields too.
            if (Ship11Skin == ShieldBreaker && enemy.objShield != null)
            {
                enemy.isShield = false;
                enemy.disableShield();
            }
        }
    }

    /// <summary>The first blast of a battle has no lances behind it yet, and is only seen.</summary>
    void Strike11()
    {
        const float Weight = 15;
        // Ice and fire take turns. The flag flips before the test for null, so a missing blast
        // still uses up its turn.
        var blast = isFireExplosion ? fireExplosion11 : iceExplosion11;
        isFireExplosion = !isFireExplosion;
        if (blast == null)
            return;
        blast.Damage = dmgCurrent11 * Weight;
        // Switched off and on so that it starts anew even if it is still active. The damage is set
        // before that, so it is in place when the blast begins.
        blast.Host.SetActive(false);
        blast.Host.SetActive(true);
    }

    void FireRockets11(int level)
    {
        const float First = 25, Apart = 15, Gap = 0.2f;
        // Both divisions drop the rest: no pair below level 4, one at 4 to 7, two at 8 to 11,
        // three from 12 on.
        var pairs = (level < 14 ? level / 2 : 6) / 2;
        for (var i = 0; i < pairs; i++)
        {
            // They cross below the ship before they turn to their targets.
            Run(RocketShip11(true, -First - Apart * i, dmgCurrent11, Gap * i, getDirLeft()));
            // The pairs leave at 25, 40 and 55 degrees, 0.2 seconds apart, and the left side
            // mirrors the right.
            Run(RocketShip11(false, First + Apart * i, dmgCurrent11, Gap * i, getDirRight()));
        }
    }
}
