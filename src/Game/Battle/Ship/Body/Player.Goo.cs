/*
 * Keeps the goo level, and each change of it passes through the gooAmount setter, which applies
 * invulnerability, resistance, the range and death. AddGooInFrame only gathers amounts, and
 * ApplyFrameGoo later hands their sum to the setter under a limit per second. Poisoned cuts the
 * levels of gun and drone and then adds its goo directly, without that limit.
 */
namespace Torvane;

/// <summary>Goo that gathers on the ship until it dies of it, and poison, which brings some and halves all power.</summary>
public partial class Player
{
    const float PoisonLook = 2.5f, PoisonTime = 300;
    const int ResistingCostume = 8;

    public static float gooPerSecMax = 0.5f, gooPerSec = 0.15f, gooPerHit = 0.02f, gooMaxShakeDec = 0.3f, gooShakeMult = 0.15f;

    public float _gooAmount;
    public float gooInFrame;
    public bool bypassMaxGooInFrame;
    public float nextPoisonTime;                // poison does nothing until then

    /// <summary>0 to 1, which is deadly.</summary>
    public float gooAmount
    {
        get => _gooAmount;
        set
        {
            // Only a rise is blocked or resisted; a fall always counts in full. With resistance
            // 0.5, going from 0.4 to 0.6 ends at 0.5.
            if (value > _gooAmount)
            {
                if (isInvul)
                    return;
                value = _gooAmount + (1 - GooResistance) * (value - _gooAmount);
            }
            _gooAmount = Math.Clamp(value, 0, 1);
            Battle.hud?.SetTemperature(_temperature, _gooAmount);
            if (_gooAmount >= 1 && !isDie)
                Die(false, "Goo");
        }
    }

    /// <summary>
    /// A share from 0, no help, to 1, which stops all goo and makes Poisoned return at once.
    /// </summary>
    float GooResistance => !ResistsPoison ? 0 : equippedWingId == SuperWings.Viper ? 1 : ShipConfig.instance.co8rpr;

    /// <summary>
    /// The costume is needed for either ship, since the pattern with "or" is complete before the
    /// &amp;&amp; applies.
    /// </summary>
    bool ResistsPoison => Ship is Ship8 or FirstMerged && ItemManager.GetShipCostumeUsing(Ship + 1) == ResistingCostume;

    /// <param name="bypassLimit">All of it counts, however much comes in this frame.</param>
    public void AddGooInFrame(float delta, bool bypassLimit)
    {
        gooInFrame += delta;
        // One call that asks for it lifts the limit for the whole sum of the frame.
        bypassMaxGooInFrame |= bypassLimit;
    }

    public void Poisoned()
    {
        var resistance = GooResistance;
        if (resistance >= 1)
            return;
        // OnContactEnter ignores poison until this time.
        nextPoisonTime = (float)Time.Now + PvpConfig.instance.poisonReDur;
        UIRewardAll.Vibrate(LightestTap);
        playerCtrl.fxBeFrozen?.SetActive(true);
        // The ship's own calls end with each safe zone.
        Battle.After(PoisonLook, HideFxPoison);
        // Without resistance half is left, with 0.5 three quarters. The gun rounds down and the
        // drone up: at half, level 7 becomes 3 and 4.
        var left = 1 - 0.5f * (1 - resistance);
        playerCtrl.levelBull = playerCtrl.levelBulletSave = (int)(left * playerCtrl.levelBull);
        if (currentDrone != null)
        {
            currentDrone.levelPower = (int)MathF.Ceiling(left * currentDrone.levelPower);
            currentDrone.CheckState();
        }
        UpdatePowerText();
        playerCtrl.ApplyDebuff(PlayerDebuff.Corroded, PoisonTime, canStack: true);
        // The setter applies resistance here too and may kill the ship. While it is invulnerable
        // no goo is added, though the power is already cut.
        gooAmount += PvpConfig.instance.poisonGoo;
    }

    public void HideFxPoison() => playerCtrl.fxBeFrozen?.SetActive(false);

    void ApplyFrameGoo()
    {
        if (gooInFrame == 0)
            return;
        var limit = gooPerSecMax * Time.Delta;
        // At 0.02 seconds a frame the limit is 0.01. What exceeds it is dropped, not carried over.
        // The bypass frees only the rise, and 100 is far beyond the full range.
        var goo = Math.Clamp(gooInFrame, -limit, bypassMaxGooInFrame ? 100 : limit);
        bypassMaxGooInFrame = false;
        gooInFrame = 0;
        gooAmount += goo;
    }
}
