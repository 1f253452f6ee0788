/*
 * Loads the barrier's gauge, shifts and restyles the weapon's power display around it, and turns
 * pickups and kills into barrier points on the player. RearrangeForBarrier has to create the gauge
 * before MakeRoom runs, because the restyled marks take their pictures from it. Feeding is
 * separate from the layout: DelayBarrier holds back pickups through isBarrierDelaying, while the
 * feed from kills depends on the barrier's version alone.
 */
namespace Torvane;

/// <summary>The gauge of the ship's barrier, and what feeds the barrier.</summary>
public partial class UIGameplay
{
    const int GrowsByKills = 3, ApartFrom = 3; // versions of the barrier
    const float MergePanelShift = 17;

    public Vector2 barrier_powerOffset = new(-14.6f, 10.3f);
    public float barrier_powerScale = 0.8f;
    public IGUIBarrier barrier;
    public bool barrierArranged;
    public bool isBarrierDelaying = true; // the first second of a battle

    public bool canAddBarrier => !isBarrierDelaying;

    static int BarrierVersion => UpdateProfileBehaviour.config.barrVer;

    /// <summary>Places the gauge, and makes room for it in the display of the weapon's power.</summary>
    public void RearrangeForBarrier(bool forced)
    {
        // The shifts below are added to the current positions, so a repeated call without this
        // guard would move everything once more and load a second gauge.
        if (barrierArranged && !forced)
            return;
        barrierArranged = true;
        var power = PowerController.Instance;
        // Versions 3 to 5 hang the gauge on the screen itself. Others put it in BotContent, or
        // failing that beside the power display.
        var standsApart = BarrierVersion is >= ApartFrom and <= 5;
        var parent = standsApart ? Transform : BotContent != null ? BotContent.Transform : power != null ? power.Transform.Parent : null;
        barrier = Content.Load("WK/IGUIBarrier").Make<IGUIBarrier>(parent: parent);
        barrier.Transform.SiblingIndex = 0; // behind every dialog
        if (UIShipMerge.instance != null)
            UIShipMerge.instance.Transform.LocalPosition += new Vector2(0, MergePanelShift);
        if (power != null)
            MakeRoom(power);
        if (standsApart && uiZarozedPower != null && barrier.attachT != null)
            barrier.attachT.target = uiZarozedPower.Transform;
        if (Player.Instance != null && GameManager.Instance.waveDamage > 0)
            Player.Instance.UpdateBarrierUI();
    }

    /// <summary>Picked up power feeds the barrier too, but not what the ship starts with.</summary>
    public void AddBarrierOnPowerPickup(int amount)
    {
        if (canAddBarrier && Player.Instance != null)
            Player.Instance.AddBarrierHp(Player.Instance.GetBarRegenRate() * amount);
    }

    public void AddBarrierExpOnKill()
    {
        // Reached through AddHexEXP, even when there is no golden power bar, so a long boss fight
        // feeds the barrier each second too. The opening delay does not apply here.
        if (BarrierVersion == GrowsByKills && Player.Instance != null)
            Player.Instance.AddBarrierHp(Player.Instance.GetBarRegenRate() * BattleGearConfig.instance.barrS2K);
    }

    /// <summary>
    /// The flag is already true before this runs, so pickups count only once this routine has
    /// finished its wait.
    /// </summary>
    IEnumerator<Wait> DelayBarrier()
    {
        isBarrierDelaying = true;
        yield return WaitForSecondCache.Get(1);
        isBarrierDelaying = false;
    }

    void MakeRoom(PowerController power)
    {
        if (power.Transform.Find("ListIndex") is { } marks)
            Restyle(marks, 0.5f);
        // The list is found through the parent of its first mark; a null or empty array skips it.
        if (power.powerIndex is { Length: > 0 })
            Restyle(power.powerIndex[0].Transform.Parent, 1);
        if (power.superObj != null)
            power.superObj.Transform.LocalPosition += barrier_powerOffset;
        if (power.imgArrow != null && barrier.imgArrow != null)
            power.imgArrow.Picture = barrier.imgArrow.Picture;
    }

    void Restyle(Transform list, float alpha)
    {
        list.LocalPosition += barrier_powerOffset;
        list.LocalScale = new(barrier_powerScale);
        if (list.Host.Get<Grid>() is { } grid)
        {
            grid.Cell = new(25, 20);
            // The negative gap makes neighbouring marks overlap.
            grid.Gap = -15.88f;
        }
        list.Host.SetActive(false); // lays it out anew
        list.Host.SetActive(true);
        var colour = GameManager.Instance.hud != null ? GameManager.Instance.hud.powerColorNormalSolid : Color.White;
        // Inactive marks are included, so that one switched on later already has the new look.
        foreach (var mark in list.Host.AllInChildren<Image>(inactive: true))
        {
            mark.Picture = barrier.thinBarSprite ?? mark.Picture;
            mark.Tint = colour.Fade(alpha);
        }
    }
}
