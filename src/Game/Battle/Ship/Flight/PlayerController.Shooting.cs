/*
 * Decides in each frame whether the ship may fire, and sends out the volley its type, level and
 * state call for. Shoot first asks CheckShootBanned, then runs the shots that have countdowns of
 * their own, works out the wait from DelayOf, burning and goo, and calls Fire once sec has reached
 * it. CountTimers makes sec and the side-weapon clocks grow, so it has to run alongside Shoot or
 * the volleys stop. Fire looks at neither sec nor the ban: it plays effects and sound, then hands
 * over to the pattern of typeBull.
 */
using static Torvane.ShipFlight;

namespace Torvane;

/// <summary>When a volley is due, what forbids it, and which weapon fires.</summary>
public partial class PlayerController
{
    const float EvolvedLevel = 2, GooSlowsFire = 4;
    /// <summary>
    /// The delay is divided by these, so a smaller number means slower fire.
    /// </summary>
    const float BurnedRate = 0.5f, BurnedRateWithShield = 0.75f;
    const float SideWindow = 0.07f, SideCycle = 0.15f, SideCycleOfSkin2 = 0.075f;

    /// <summary>
    /// Burning is already counted in; the factor for goo is not, and Shoot applies it when it
    /// compares.
    /// </summary>
    public float shootDelay;                    // seconds between volleys at the moment
    public float sec;                           // since the last one
    public float secBulet9, secSubAimBulet9, secSubBulet9, secSubBulet7, secSubBulet5; // since the last shot of a side weapon
    public float secCD = -SideWindow;           // at or below 0, ship 7's side guns may fire
    /// <summary>
    /// The first is the full wait, the second what is left of it.
    /// </summary>
    public float ebombInterval = 2, _ebombInterval;
    public float bull7evolve_timeTillNextShot;
    public float _thunderInterval12;
    public float acidShootDelayMult = 1;

    /// <summary>The sound of each ship's shots, by its index.</summary>
    public List<Sound> clip = [];
    public float timeplaySound = 0.3f;

    // What forbids shooting.
    public bool shootBanned, isOnShotBanMiniGame, isPlayingTransAnim;
    /// <summary>
    /// Called at each check with the result, whether or not it has changed.
    /// </summary>
    public Action<bool> onShootBanned;

    /// <summary>
    /// True until the first check, so GetShootBanned reports a ban before anything has been looked
    /// at.
    /// </summary>
    bool _shootBanned = true;

    /// <summary>
    /// Read by typeBull; 0 means that the ship does not lean back when it fires.
    /// </summary>
    static readonly float[] kicks = ShipModel.Each(static model => model.Kick, missing: 0);

    /// <summary>What <see cref="CheckShootBanned"/> found last.</summary>
    public bool GetShootBanned => _shootBanned;

    int Ship7Skin => ItemManager.GetSpaceshipSkinIndex(7);

    bool IsEvolvedTwice => IsEvolved && EvolveLevel >= EvolvedLevel;

    /// <summary>
    /// More than a question: each call also switches the skin's lasers to match and tells the
    /// listeners, so it must run regularly for the lasers to follow a ban.
    /// </summary>
    public bool CheckShootBanned()
    {
        _shootBanned = shootBanned || HasDebuff(PlayerDebuff.Jammed) || HasDebuff(PlayerDebuff.Fear) || isFrozen
            || player != null && player.tempState == TemperatureState.frozen || isOnShotBanMiniGame
            || WKPongGame.instance != null && WKPongGame.instance.isGameStarted || isPlayingTransAnim
            || Battle != null && (Battle.countMove < InPlay || GameManager.IsWonOverBoss) // nothing flies over a boss who bursts
            || WKDebugHotkey.instance != null && !WKDebugHotkey.instance.isShooting;
        if (currentWKShipSkin != null)
            currentWKShipSkin.ActivateLasers(!_shootBanned);
        onShootBanned?.Invoke(_shootBanned);
        return _shootBanned;
    }

    /// <summary>Once a frame: the shots that go by clocks of their own, then the volley.</summary>
    public void Shoot()
    {
        // In a mode with HasRunArms the check is not even made, so lasers, listeners and
        // GetShootBanned keep their last state.
        if (Battle.Mode.HasRunArms || CheckShootBanned())
            return;
        // The order matters: the clock runs only for a ship 7 evolved twice, and is set back only
        // if the shot really went off. Otherwise it stays at or below 0 and the next frame tries
        // again.
        if (typeBull == Ship7 && IsEvolvedTwice && IsDue(ref bull7evolve_timeTillNextShot) && FireBull7Evolve())
            bull7evolve_timeTillNextShot = bull7evolve_shotInterval;
        if (bombType == BombType.Electro && ItemManager.activeBoom && IsDue(ref _ebombInterval))
        {
            _ebombInterval = ebombInterval;
            FireChain(mTransform.Position, 0, 0.5f);
        }
        // The test for level 1 also keeps the index EvolveLevel - 1 from going below 0.
        if (typeBull == Ship12 && EvolveLevel >= 1 && player.isEvole12 && IsDue(ref _thunderInterval12))
        {
            _thunderInterval12 = thunderInterval12[EvolveLevel - 1];
            Fire12_Chain();
        }
        // With a gooAmount of 0.5 this is 1 + 0.5 * 4 = 3, so a volley takes three times as long
        // to come.
        acidShootDelayMult = HasDebuff(PlayerDebuff.Corroded) ? 1 + player.gooAmount * GooSlowsFire : 1;
        // Level counts for ships 3, 6, 10 and 13 alone: ship 3 at level 6 without super waits 0.12
        // - 0.0075 * 2 = 0.105 s.
        shootDelay = DelayOf(typeBull, levelBull, super, IsEvolvedTwice);
        // A delay of 0.08 s becomes 0.16 s, or about 0.107 s behind a fire shield. An elemental
        // shield that is on cancels the slowdown.
        if (player != null && player.tempState == TemperatureState.burned && !player.isElementalShieldOn)
            shootDelay /= shieldType == ShieldType.Fire ? BurnedRateWithShield : BurnedRate;
        if (sec < shootDelay * acidShootDelayMult)
            return;
        Fire(super);
        // Time beyond the delay is dropped, so a long frame gives one volley and no burst to catch
        // up.
        sec = 0;
    }

    /// <summary>One volley. The patterns take the level, 16 for the super power.</summary>
    public void Fire(bool super)
    {
        if (psFireMuzzle != null)
            psFireMuzzle.Play();
        if (currentWKShipSkin != null)
            currentWKShipSkin.OnFire();
        PlayShotSound();
        if (kicks[typeBull] > 0)
            currentWKShipSkin?.lean?.Kick(kicks[typeBull]);
        var level = super ? SUPER_LEVEL_BULL : levelBull;
        if (typeBull is Ship1 or Ship2)
            Switch(psEBomb, IsEvolvedTwice);
        switch (typeBull)
        {
            // Has to stand before the plain case, which would otherwise take the evolved ship too.
            case Ship1 when IsEvolvedTwice:
                FireRedEvolve(level);
                break;
            case Ship1:
                Fire1(level);
                break;
            case Ship2:
                Fire2(level);
                break;
            case Ship3:
                Fire3(level);
                break;
            case Ship4:
                Fire4(level);
                break;
            case Ship5:
                Fire5(super);
                break;
            case Ship6:
                Fire6(level);
                break;
            case Ship7:
                Fire7(level);
                break;
            case Ship8:
                Fire8(level);
                break;
            case Ship9:
                Fire9(level);
                break;
            // Fires also when there are no Embers. If they forbid the attack, no case matches:
            // nothing flies, yet the sound has played and Shoot still starts a new wait.
            case Ship10 when Embers is not { isAllowAttack: false }:
                Fire10(level, super);
                break;
            case Ship11:
                Fire11(level);
                Fire11_Sub(level);
                break;
            case Ship12:
                Fire12(level);
                break;
            case Ship13:
                Fire13(level);
                break;
        }
    }

    /// <summary>Some ships' shots cut the sound of the last one, others sound over it.</summary>
    public void PlayShotAudio()
    {
        if (mAudioSource.Clip == null)
            return;
        if (typeBull is Ship2 or Ship4 or Ship5 or Ship9 or Ship10)
            mAudioSource.Play();
        else
            mAudioSource.PlayOnce(mAudioSource.Clip);
    }

    /// <summary>From one volley to the next.</summary>
    /// <param name="ship">Its index.</param>
    public static float DelayOf(int ship, int level, bool super, bool evolved) => ship switch
    {
        Ship1 => evolved ? 0.0918f : 0.108f,
        Ship2 => evolved ? 0.08f : super ? 0.12f : 0.115f,
        Ship3 => super ? 0.05f : level > 4 ? 0.12f - 0.0075f * (level - 4) : 0.115f,
        Ship4 => super ? 0.12f : 0.08f,
        Ship5 => super ? 0.033333f : 0.07f,
        Ship6 => super ? 0.050000012f : 0.15f - 0.005f * level,
        Ship7 or Ship8 => 0.08f,
        Ship9 => 0.07f,
        Ship10 => super ? 0.225f : 0.45f - 0.015f * level,
        Ship13 => super ? 0.1f : 0.15f - 0.003f * level,
        _ => super ? 0.12f : 0.115f,
    };

    /// <summary>
    /// Takes the frame's time off as it asks, so ask once a frame for each clock. It does not set
    /// the clock back; the caller does that after firing.
    /// </summary>
    static bool IsDue(ref float left)
    {
        left -= Time.Delta;
        return left <= 0;
    }

    void CountTimers()
    {
        secCD += Time.Delta;
        var level = super || IsEvolved ? SyncDataUtil.MAX_BULLET : levelBull;
        // The clock climbs from -0.07 to this limit and jumps back, which opens the side guns for
        // 0.07 s in each round. At level 10 the closed part lasts 6 * 0.15 = 0.9 s, with skin 2
        // half of that; a higher level shortens it.
        if (secCD > (16 - level) * (typeBull == Ship7 && Ship7Skin == 2 ? SideCycleOfSkin2 : SideCycle))
            secCD = -SideWindow;
        sec += Time.Delta;
        secBulet9 += Time.Delta;
        secSubAimBulet9 += Time.Delta;
        secSubBulet9 += Time.Delta;
        secSubBulet7 += Time.Delta;
        secSubBulet5 += Time.Delta;
    }

    void PlayShotSound()
    {
        // Quicker than so the ear hears a motor, not shots.
        const float Gap = 0.1f, GapOfShip3 = 0.12f, GapOfBeams = 0.651f;
        if (!SoundManager.Instance.isSfxOn)
            return;
        // Set before the gap is tested, so the source holds the present ship's clip even when this
        // volley is silent. A ship beyond the list gets null, which PlayShotAudio passes over.
        mAudioSource.Clip = typeBull < clip.Count ? clip[typeBull] : null;
        // Ship 5 fires every 0.07 s without super, so about one volley in ten is heard.
        var gap = typeBull switch { Ship3 => GapOfShip3, Ship5 or Ship9 => GapOfBeams, _ => Gap };
        if (timeplaySound > 0)
            return;
        timeplaySound = gap;
        PlayShotAudio();
    }
}
