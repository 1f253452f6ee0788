/*
 * Shows one expert item in the battle HUD, and undoes the item's work when it ends. SetItem puts
 * an item in and starts the clock for its usage; code outside then fills addedMods, watchingMod
 * and the two routines, as nothing here assigns them. DeactivateSlot stops and takes back all of
 * these, and ClearSlot only empties the picture and text. DeactivateSlot must come before
 * ClearSlot or the next SetItem, because it reads eItem to know what to record and which effect to
 * end.
 */
namespace Torvane;

/// <summary>An expert item in battle: how long it works still, or when it can again. It knows what it added, and takes that back.</summary>
public sealed class ExpertItemHUDSlot : Component
{
    const float Idle = 0.4f;

    public ExpertItem eItem;
    public Label txtLabel;
    public Image icon;
    public WKProgressBar prog, progCooldown;

    /// <summary>A modifier whose own cooldown is shown.</summary>
    public PlayerStatModifier watchingMod;
    /// <summary>
    /// Holds one share for each modifier; the string is what RemoveMod needs to take that share
    /// back.
    /// </summary>
    public readonly Dictionary<PlayerStatModifier, string> addedMods = [];
    public Routine corItem, corDur;
    public float itemSetTime;

    static GameManager Battle => GameManager.Instance;

    protected override void OnFrame()
    {
        // Without a watched modifier, or with a cooldown of zero, the bar keeps its value and
        // nothing is divided by zero. With 3 of 12 left it stands at 0.25.
        if (watchingMod is { cooldown: not 0 } watched)
            progCooldown.progress = watched.curCooldown / watched.cooldown;
    }

    public void SetItem(ExpertItem item)
    {
        prog.progress = progCooldown.progress = 0;
        eItem = item;
        itemSetTime = (float)Time.Now;
        var isEmpty = item.itemId == ExpertItemId.NONE;
        Host.SetActive(!isEmpty);
        // An empty item only hides the slot; its info is not read.
        if (isEmpty)
            return;
        txtLabel.Text = item.info.itemName;
        txtLabel.Host.SetActive(false);
        icon.Picture = item.info.PictureOf(item.rarity);
    }

    public void ClearSlot()
    {
        eItem = default;
        icon.Picture = null;
        txtLabel.Text = "";
        Host.SetActive(false);
    }

    /// <summary>For items that work without a time.</summary>
    public void ShowReady(bool isReady)
    {
        // A tween still running would overwrite the value set next.
        prog.KillTween();
        prog.progress = isReady ? 1 : 0;
        icon.Tint = icon.Tint.Fade(1);
    }

    public void StopCooldown()
    {
        progCooldown.KillTween();
        progCooldown.progress = 0;
    }

    public void DeactivateSlot()
    {
        if (eItem.itemId != ExpertItemId.NONE)
        {
            // Each stretch of time counts once.
            Battle.RecordExpertItemUsage(eItem.itemId, (float)Time.Now - itemSetTime);
            itemSetTime = (float)Time.Now;
        }
        watchingMod = null;
        prog.KillTween();
        prog.progress = 0;
        StopCooldown();
        icon.Tint = icon.Tint.Fade(Idle);
        // The shares go before EndEffect, which reads the damage totals that they add to.
        foreach (var (modifier, share) in addedMods)
            modifier.RemoveMod(share);
        addedMods.Clear();
        EndEffect();
        Battle.Halt(corItem);
        Battle.Halt(corDur);
    }

    /// <summary>What an item keeps up on the ship goes with it.</summary>
    void EndEffect()
    {
        switch (eItem.itemId)
        {
            case ExpertItemId.Amplifier:
            case ExpertItemId.FocusedBeam:
            case ExpertItemId.Charger:
                // These three items share one laser effect, so it stops only when none of the
                // three totals is above zero. If one item ends while another still adds damage,
                // the effect stays.
                if (Player.Instance != null && Battle.mod_Damage.total <= 0 && Battle.mod_DamageBeam.total <= 0 && Battle.mod_DamageMultWave.total <= 0)
                    Player.Instance.fxLaserBoost?.Stop();
                break;
            case ExpertItemId.DeathRay:
                WKExpertItemManager.StopPiercingLaser();
                break;
            case ExpertItemId.OrbitalShield:
                WKExpertItemManager.StopSpinShield();
                break;
            case ExpertItemId.EmergencyBattery:
                if (Player.Instance != null)
                    Player.Instance.pvpMinDownBull = 0;
                break;
            case ExpertItemId.Chronoshpere:
                if (Player.Instance != null)
                    Player.Instance.isChronoProtected = false;
                break;
        }
    }
}
