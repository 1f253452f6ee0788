/*
 * Shows the boosters, hands clicks and keys on to ItemInGamePlay, and works out the cooldowns of a
 * match. SetItemButtonAnchor puts the buttons into the docked column or into the floating group,
 * which ButtonFollowShip lays out beside the ship. ShowBoosters fades them in and out; floating
 * ones are hidden again by HideLater. The three click methods ask CanUseBooster first, and in a
 * match that counts from pvpStartTime, which UpdateBoosters sets by way of RefreshPvPBoosterCd.
 */
namespace Torvane;

/// <summary>The boosters that the player carries: docked in a column, or floating beside the ship.</summary>
public partial class WKCanvasHUD
{
    const float AutoHide = 1.25f, SideShift = 2.9f, AboveShip = 1.2f, DockedAlpha = 0.8f;

    public BoosterButton btnBomb, btnShield, btnSupport;
    public Picture[] bombSprites = [], shieldSprites = [], supportSprites = [];
    public string shieldSound;
    public CanvasGroup cgBoosters;
    public LayoutGroup dockedBoosters, floatingBoosters;
    public float maxMidPosX = 3.2f, rotateThresholdX = 1.8f;
    public Vector2 boosterSizeCenter = new(600, 100), boosterSizeSide = new(100, 380);

    /// <summary>Boosters used in this battle, each once: what turns time back can give one back.</summary>
    public List<BoosterType> resettableBoosters = [];

    /// <summary>How long the present cooldown of a match is.</summary>
    public float boosterMaxCd;

    /// <summary>When the match began; -1 until it has.</summary>
    public float pvpStartTime = -1;

    public bool isButtonDocked;
    public Vector2 midAdjustPos;

    bool isHintDone;
    Tween boosterFade;
    Routine autoHide;

    /// <summary>No booster works in the first seconds of a match.</summary>
    public float pvpBoosterInitialCooldown =>
        PvPGameFlowHandler.noAttackRestriction ? PvpConfig.instance.bstrInitCdCL : PvpConfig.instance.bstrInitCd;

    public void UpdateBoosters()
    {
        if (cgBoosters == null)
            return;
        var isAllowed = Battle.Mode.HasBoosters;
        cgBoosters.Host.SetActive(isAllowed);
        if (timeFuelContainer != null)
            timeFuelContainer.SetActive(isAllowed && ItemManager.maxTimeFuel > 0);
        if (!isAllowed)
            return;
        // Without ItemInGamePlay there are no counts to read, and each button is given 1.
        var uses = ItemInGamePlay.instanceExists ? ItemInGamePlay.Instance : null;
        btnBomb.Show(ItemManager.activeBoom, bombSprites, ItemManager.typeActiveBomb, uses?.bombUseCount ?? 1);
        btnShield.Show(ItemManager.activeInvi, shieldSprites, ItemManager.typeActiveInvi, uses?.shieldUseCount ?? 1);
        btnSupport.Show(ItemManager.activeSupport, supportSprites, ItemManager.typeActiveSupport, uses?.supportUseCount ?? 1);
        RefreshPvPBoosterCd();
        if (progDragonfireBomb != null)
            progDragonfireBomb.Host.SetActive(PlayerController.Instance != null && PlayerController.Instance.bombType == BombType.Dragonfire);
    }

    public void ShowBoosters(bool shown)
    {
        if (cgBoosters == null || !Battle.Mode.HasBoosters)
            return;
        boosterFade.Stop();
        // Floating boosters vanish when hidden; docked ones only dim to 0.3 and, as set below,
        // still take presses.
        var (alpha, time) = (shown, isButtonDocked) switch
        {
            (true, false) => (0.5f, 0.05f),
            (true, true) => (DockedAlpha, 0.1f),
            (false, false) => (0, 0.05f),
            (false, true) => (0.3f, 0.15f),
        };
        // Unscaled, so that slow motion does not draw out the fade.
        boosterFade = cgBoosters.FadeTo(alpha, time).Unscaled();
        cgBoosters.TakesPresses = shown || isButtonDocked;
        if (!shown)
        {
            // Hiding also brings time back to full speed, and HideLater relies on this when it
            // hides them by itself.
            Time.Scale = 1;
            return;
        }
        Battle.ActivateSlowMotion(false);
        // Starts the wait anew, so that boosters shown again are not hidden by the timer of the
        // time before.
        Halt(autoHide);
        if (!isButtonDocked)
            autoHide = Run(HideLater());
    }

    /// <summary>Docked, the boosters stand in a column; otherwise they stay beside the ship.</summary>
    public void SetItemButtonAnchor(bool docked)
    {
        isButtonDocked = docked;
        if (dockedBoosters == null)
            return;
        foreach (var button in new[] { btnBomb, btnSupport, btnShield })
        {
            button.Transform.SetParent((docked ? dockedBoosters : floatingBoosters).Transform, keepWorld: false);
            // Undoes the quarter turn that ButtonFollowShip gives the buttons in a side column; in
            // the dock they would lie on their side.
            button.Transform.LocalRotation = 0;
        }
        if (!docked)
        {
            ButtonFollowShip();
            return;
        }
        // A timer or fade left from floating would otherwise dim the dock after its alpha is set
        // here.
        Halt(autoHide);
        boosterFade.Stop();
        cgBoosters.Alpha = DockedAlpha;
        cgBoosters.TakesPresses = true;
    }

    public void OnClickBomb()
    {
        if (!CanUseBooster())
            return;
        // Only a click that BoomClick reports as done is noted for giving back.
        if (ItemInGamePlay.Instance.BoomClick(false, IsForced(ItemManager.bombTryNow > 0)))
            resettableBoosters.AddDistinct(BoosterType.Bomb);
    }

    public void OnClickShield()
    {
        if (!CanUseBooster())
            return;
        if (ItemInGamePlay.Instance.InviClick(IsForced(ItemManager.shieldTryNow > 0)))
            resettableBoosters.AddDistinct(BoosterType.Shield);
        SoundManager.instance.PlaySoundFx(shieldSound);
    }

    public void OnClickSupport()
    {
        if (!CanUseBooster())
            return;
        // A lent support counts from 0 upwards, while a lent bomb or shield needs a value above 0.
        ItemInGamePlay.Instance.SupportClick(IsForced(ItemManager.supportTryNow >= 0));
        resettableBoosters.AddDistinct(BoosterType.Support);
    }

    /// <summary>While they float beside the ship, they stay where they came up: the ship flies with the pointer that is to reach them.</summary>
    bool IsOffering => cgBoosters != null && cgBoosters.TakesPresses && Battle.countMove >= ShipFlight.InPlay;

    /// <summary>
    /// A button that is missing or not active ignores its key and is left out of the hint.
    /// </summary>
    static bool IsCarried(BoosterButton button) => button != null && button.Host.Active;

    void WatchKeys()
    {
        // Keys do nothing while time stands still or a popup has the screen; in slow motion they
        // still work.
        if (!GameManager.isPlaying || Time.Scale == 0 || !ZELPlugins.PopupManager.IsScreenFree)
            return;
        // One by one: a list would be made anew in each frame.
        WatchKey(btnBomb);
        WatchKey(btnSupport);
        WatchKey(btnShield);
        if (!isHintDone && Battle.countMove >= ShipFlight.InPlay && (IsCarried(btnBomb) || IsCarried(btnSupport) || IsCarried(btnShield)))
            ShowKeyHint();
    }

    static void WatchKey(BoosterButton button)
    {
        if (IsCarried(button) && Input.Down(button.key))
            button.Click();
    }

    /// <summary>In the first battle with each booster.</summary>
    void ShowKeyHint()
    {
        const string Seen = "BoosterKeysSeen";
        const float Stay = 4;
        // Set before the check of what was seen, so that the saved value is not read again in each
        // frame.
        isHintDone = true;
        // The place in this array is the bit that is saved, so a new order would give old saves
        // another meaning.
        BoosterButton[] all = [btnBomb, btnSupport, btnShield];
        var seen = WKEncryptedData.GetInt(Seen); // a bit for each
        // Bomb and shield give 1 + 4 = 5. If 1 was seen before, 5 & ~1 leaves 4: the hint is
        // shown, and 5 is saved.
        var now = all.Select(static (button, i) => IsCarried(button) ? 1 << i : 0).Sum();
        if ((now & ~seen) == 0)
            return;
        WKEncryptedData.SetInt(Seen, seen | now);
        ToastManager.Show(Text("hint_booster_keys", string.Join(", ", all.Where(IsCarried).Select(static button => BoosterButton.NameOf(button.key)))), Stay);
    }

    /// <summary>What is lent works without end.</summary>
    static bool IsForced(bool isLent) => isLent || WKDebugHotkey.instance != null;

    bool CanUseBooster()
    {
        if (Player.Instance == null || Player.Instance.IsDeath)
            return false;
        // Where no attacks are sent, a living ship is enough. Otherwise the match must have begun
        // and its initial cooldown be over.
        return !Battle.Mode.SendsAttacks || Battle.IsPVPGameStarted() && Time.Now - pvpStartTime >= pvpBoosterInitialCooldown;
    }

    IEnumerator<Wait> HideLater()
    {
        // The wait of 1.25 seconds starts only once the ship is in play; otherwise it could run
        // out during the flight in.
        while (Battle.countMove < ShipFlight.InPlay) // they come in with the ship
            yield return Wait.Frame;
        yield return AutoHide;
        ShowBoosters(false);
    }

    /// <summary>In the middle of the field they form a row; at its sides a column on the free side of the ship.</summary>
    void ButtonFollowShip()
    {
        if (floatingBoosters == null || Player.Instance == null || PlayerController.Instance == null)
            return;
        var ship = Player.Instance.Transform.Position.X;
        midAdjustPos = new(Math.Clamp(ship, -maxMidPosX, maxMidPosX), Player.Instance.Transform.Position.Y + AboveShip);
        // With the threshold at 1.8, a ship at 1 gets a row, and one at 1.8 or beyond a column.
        var isMiddle = ship > -rotateThresholdX && ship < rotateThresholdX;
        var isRight = !isMiddle && ship > 0;
        var row = floatingBoosters.Rect;
        row.Size = isMiddle ? boosterSizeCenter : boosterSizeSide;
        // The group turns by -90 and its buttons by 90, so the icons stay upright.
        row.LocalRotation = isMiddle ? 0 : -90;
        // For a ship at 2.5 the column goes to 2.5 - 2.9 = -0.4, on its left. On the left side
        // there is no shift.
        row.Position = midAdjustPos - new Vector2(isRight ? SideShift : 0, 0);
        floatingBoosters.Vertical = isMiddle ? VerticalAlign.Middle : isRight ? VerticalAlign.Bottom : VerticalAlign.Top;
        foreach (var button in floatingBoosters.Transform)
            button.LocalRotation = isMiddle ? 0 : 90;
    }

    void RefreshPvPBoosterCd()
    {
        if (!Battle.Mode.SendsAttacks || !(ItemManager.activeBoom || ItemManager.activeInvi || ItemManager.activeSupport) || btnBomb == null)
            return;
        var now = (float)Time.Now;
        // The first refresh after the match has begun fixes its start; later ones keep it.
        if (pvpStartTime < 0 && Battle.IsPVPGameStarted())
            pvpStartTime = now;
        var initial = pvpBoosterInitialCooldown;
        var first = initial - (now - pvpStartTime);
        // Bomb and shield wait for the longer of two times, support only for the first. With an
        // initial 10, a start at 100 and now 104, first is 6; if the next use is at 112, bomb and
        // shield show 8 and support 6.
        var shared = Math.Max(first, Battle.trapManager != null ? Battle.trapManager.pvpBoosterNextAvail - now : 0);
        Show(btnBomb, shared);
        Show(btnShield, shared);
        Show(btnSupport, first);

        // Rounded up, so 0.2 seconds still read as 1. The share is of the longer cooldown: 6 left
        // of 20 gives 0.3.
        void Show(BoosterButton button, float left) =>
            button.ShowCooldown((int)Math.Ceiling(left), Math.Clamp(left / Math.Max(boosterMaxCd, initial), 0, 1));
    }
}
