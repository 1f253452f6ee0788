/*
 * Turns the weapon's level into text and lit marks on the battle's display. OnWake lengthens the
 * row of marks, and OnBegin refreshes the text every tenth of a second for the first two seconds;
 * after that a change shows only when UpdateText or GetPower is called. Besides the level it keeps
 * the flag for the boss crystal's bonus, which is raised together with a banner.
 */
namespace Torvane;

/// <summary>Shows how strong the ship's weapon is: a mark for each level, and the level as a number, "S" for the super power or "M" for the most.</summary>
public class PowerController : SimpleSingleton<PowerController>
{
    const float MarkStep = 10, FirstSeconds = 2, Refresh = 0.1f, BannerTime = 2;
    const int AddedMarks = 2;

    public Label mesh;
    public SceneObject[] powerIndex = [];       // the marks, from the first level
    public Image[] powerImgs;
    public SceneObject superObj, bossCrawl;
    public Image imgArrow;
    public int levelPower;

    /// <summary>The player has the whole crystal of this boss, and hits harder.</summary>
    public bool isBuffBossCrawl;

    PlayerController playerCtrl;

    protected override void OnWake()
    {
        base.OnWake();
        playerCtrl = PlayerController.Instance;
        if (Transform.Find("ListIndex") is { Count: > 0 } numbers)
            for (var i = 0; i < AddedMarks; i++)
                CopyBeside(numbers[numbers.Count - 1]);
        for (var i = 0; i < AddedMarks && powerIndex.Length > 0; i++)
        {
            // Each copy is made from the newest mark, so the row grows evenly: after 15 marks come
            // "Power (15)" and "Power (16)", 10 and 20 further on. It has to happen before
            // powerImgs is gathered, which must match powerIndex entry by entry.
            var mark = CopyBeside(powerIndex[^1].Transform);
            mark.Name = $"Power ({powerIndex.Length})";
            powerIndex = [.. powerIndex, mark];
        }
        powerImgs = [.. powerIndex.Select(mark => mark.Get<Image>())];
        imgArrow ??= Transform.Find("Image")?.Host.Get<Image>();
    }

    protected override void OnBegin()
    {
        UpdateText();
        Every(0, Refresh, UpdateText);
        // Stops the repeated refresh only; the last text stays.
        After(FirstSeconds, CancelUpdateText);
    }

    public void UpdateText() => UpdateLevelText(GetPower());

    public void UpdateLevelText(string value)
    {
        if (mesh != null)
            mesh.Text = value;
    }

    public void CancelUpdateText() => Cancel(UpdateText);

    /// <summary>The text for the level; the marks follow it.</summary>
    public string GetPower()
    {
        playerCtrl ??= PlayerController.Instance;
        if (playerCtrl == null)
            return "";
        var level = playerCtrl.levelBull;
        // Where the battle does not show power, the caller gets the plain number, and marks,
        // superObj and levelPower stay untouched.
        if (!BattleMode.Current.ShowsPower)
            return Number(level);
        levelPower = level;
        for (var i = 0; i < powerIndex.Length; i++)
            powerIndex[i].SetActive(playerCtrl.super || i <= level);
        if (superObj != null)
            superObj.SetActive(playerCtrl.super);
        // "S" goes before "M". CapOf takes the ship's number, hence typeBull + 1, and only a level
        // equal to the cap gives "M".
        return playerCtrl.super
            ? "S"
            : level == (ItemManager.isPvpFullSkill ? SyncDataUtil.MAX_BULLET : PlayerController.CapOf(playerCtrl.typeBull + 1)) ? "M"
            : Number(level);
    }

    /// <summary>Levels beyond the most light the marks anew, in another colour.</summary>
    public void SetExtraLevel(int val)
    {
        var hud = GameManager.hasInstance ? GameManager.Instance.hud : null;
        if (hud == null || playerCtrl == null)
            return;
        // Any other ship or skin counts as 0, which paints all marks and the arrow in their normal
        // colours.
        if (playerCtrl.typeBull != Ship10 || ItemManager.GetSpaceshipSkinIndex(10) != 5)
            val = 0;
        for (var i = 0; i < powerImgs.Length; i++)
            powerImgs[i].Tint = i < val ? hud.powerColorOverChargeSolid : hud.powerColorNormalSolid;
        if (imgArrow != null)
            imgArrow.Tint = val < 1 ? hud.powerColorNormal : hud.powerColorOverCharge;
    }

    public void ShowBossCrawl(int levelBoss)
    {
        WKDebug.Log(DevId.Quessa, "ShowBossCrawl:" + levelBoss);
        // With a whole crystal the bonus is not set at once, but when the banner appears two
        // seconds later.
        if (ItemManager.CheckBossCrystalDone(levelBoss))
            Run(WaitShowFx());
        else
            isBuffBossCrawl = false;
    }

    public void HideBossCrawl()
    {
        isBuffBossCrawl = false;
        WKDebug.Log(DevId.Quessa, "HideBossCrawl");
    }

    IEnumerator<Wait> WaitShowFx()
    {
        yield return BannerTime;
        if (bossCrawl == null)
            yield break;
        bossCrawl.SetActive(true);
        isBuffBossCrawl = true;
        if (Player.Instance != null && Player.Instance.fxUpgradeBullet != null)
            Player.Instance.fxUpgradeBullet.SetActive(true);
        yield return BannerTime;
        // Only the banner goes; isBuffBossCrawl stays set until HideBossCrawl, or a boss whose
        // crystal is incomplete, clears it.
        bossCrawl.SetActive(false);
    }

    static SceneObject CopyBeside(Transform mark)
    {
        var copy = mark.Host.Copy();
        copy.Transform.LocalPosition = mark.LocalPosition + new Vector2(MarkStep, 0);
        return copy;
    }

    /// <summary>
    /// The invariant culture keeps the digits alike in every language; level 0 reads "1".
    /// </summary>
    static string Number(int level) => (level + 1).ToString(System.Globalization.CultureInfo.InvariantCulture);
}
