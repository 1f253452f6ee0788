/*
 * Measures the damage and kills made while the shield of ship 8 is up, shows them as a charge and
 * turns them into a blast just before the shield ends. ActiveShield notes the battle's damage,
 * switches on the shield's look and its animator, then starts CorShip8Skin4ShieldCharge, which
 * calls Charge at short intervals. Charge sets the bar, lets ShowCharge write the texts and at
 * last calls ExplodeShield. Switching off the animator's object then keeps later steps from
 * exploding again.
 */
using System.Globalization;

namespace Torvane;

/// <summary>In some skins the shield of ship 8 charges with the damage that the ship deals, and explodes at its end.</summary>
public partial class Player
{
    const float Step = 0.01f, ShownAtFull = 9999;

    public float ship8skin4_shieldExpReq = 300; // damage for a full charge, for each weapon level
    public float ship8skin4_chargePerKill = 0.15f;
    public float ship8skin4_expDmgMult = 0.015f;
    public float ship8skin4_shieldEscTime = 0.05f, ship8skin4_shieldTransDur = 0.2f;
    public float[] ship8skin4_chargeFxSize = [1, 2];
    public double ship8skin4_chargedDamage;
    public float ship8skin4_chargeStartTime;
    public int ship8skin4_chargeStartKills;

    public Animator ship8skin4_shieldAnim, ship8skin4_dmgTextAnim;
    public WKProgressBar ship8skin4_shieldChargeProg;
    public Particles ship8skin4_fxCharge;
    public CanvasGroup ship8skin4_progCanvasGroup;
    public Label ship8skin4_dmgText, ship8skin4_dmgTextOverDmg;
    public SceneObject ship8skin4_centerExpMarker;
    public Template ship8skin4_shieldExplosionTemplate;

    public IEnumerator<Wait> CorShip8Skin4ShieldCharge(float totalDuration)
    {
        ship8skin4_chargeStartTime = (float)Time.Now;
        ship8skin4_chargeStartKills = GameManager.Instance.totalEnemiesKilled;
        var end = Time.Now + totalDuration;
        while (safeSpaceShip8 != null && safeSpaceShip8.Active)
        {
            if (ship8skin4_shieldAnim.Host.Active)
                Charge((float)(end - Time.Now));
            yield return Step;
        }
    }

    void Charge(float left)
    {
        var battle = GameManager.Instance;
        ship8skin4_chargedDamage = battle.totalDamageDealt - ship8_shieldStartDmg;
        var bar = ship8skin4_shieldChargeProg;
        // Each kill adds 0.15, and damage counts against 300 * (levelBull + 1): at levelBull 1,
        // two kills and 300 damage give 0.3 + 300 / 600 = 0.8. A level gained meanwhile raises the
        // divisor, so the bar can fall back.
        bar.progress = Math.Clamp(ship8skin4_chargePerKill * (battle.totalEnemiesKilled - ship8skin4_chargeStartKills)
            + (float)(ship8skin4_chargedDamage / (ship8skin4_shieldExpReq * (playerCtrl.levelBull + 1))), 0, 1);
        var size = float.Lerp(ship8skin4_chargeFxSize[0], ship8skin4_chargeFxSize[1], bar.progress);
        ship8skin4_fxCharge.Transform.LocalScale = bar.Transform.LocalScale = new(size);
        ship8skin4_progCanvasGroup.Alpha = bar.progress * 0.3f + 0.7f;
        ShowCharge(bar.progress >= 1);
        // Closing starts 0.25 seconds before the end and the blast comes 0.05 before it, while the
        // shield's look should still be on: once that is gone the loop ends, and no blast can
        // follow.
        if (left <= ship8skin4_shieldEscTime + ship8skin4_shieldTransDur && ship8skin4_shieldAnim.State != "Close")
            ship8skin4_shieldAnim.Play("Close", 0);
        if (left > ship8skin4_shieldEscTime)
            return;
        ship8skin4_shieldAnim.Host.SetActive(false);
        if (ship8skin4_chargedDamage > 1)
            ExplodeShield(bar.progress);
    }

    void ShowCharge(bool isFull)
    {
        // The figure leaves out the weapon level and doubles at full: 100 damage shows 3333, or
        // 6666 if kills have filled the bar.
        var shown = ship8skin4_chargedDamage * ShownAtFull / ship8skin4_shieldExpReq;
        // The marker's own state is the memory here, so the switch below runs only when full
        // begins or ends.
        var wasFull = ship8skin4_centerExpMarker.ActiveSelf;
        if (isFull)
            ship8skin4_dmgTextOverDmg.Text = (shown * 2).ToString("F0", CultureInfo.InvariantCulture);
        else
            ship8skin4_dmgText.Text = shown.ToString("F0", CultureInfo.InvariantCulture);
        if (isFull == wasFull)
            return;
        ship8skin4_centerExpMarker.SetActive(isFull);
        ship8skin4_dmgTextAnim.On = isFull;
        if (isFull)
            ship8skin4_dmgText.Text = Text("txt_supercharged");
        else
        {
            ship8skin4_dmgTextOverDmg.Text = "";
            ship8skin4_dmgText.Tint = ship8skin4_dmgText.Tint.Fade(1);
        }
    }

    void ExplodeShield(float charge)
    {
        var isFull = charge >= 1;
        var blast = PoolUtils.Spawn<WKBombExplosion>(ship8skin4_shieldExplosionTemplate, Transform.Position);
        // With the default factor, 1000 damage dealt under the shield gives a blast of 15.
        blast.bulletCtrl.dmg = (float)ship8skin4_chargedDamage * ship8skin4_expDmgMult;
        blast.Transform.LocalScale = new(charge * 0.6f + 0.6f);
        blast.bulletCtrl.canDestroyEBulls = isFull;
        blast.bulletCtrlCenter.Host.SetActive(isFull);
        blast.psExpCenter.Host.SetActive(isFull);
        if (isFull)
            CameraFollow.Instance.ShakeCamera(invulnerable: false, duration: 0.2f);
        SetInvul(isFull ? 1 : 0.5f);
        blast.Explode();
    }
}
