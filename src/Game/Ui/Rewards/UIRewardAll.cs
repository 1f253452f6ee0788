using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// Shows what the player was given: grant first, then show. Results wait for each other, and the next one comes when the last was claimed. They
/// belong to their scene and lie above all popups.
/// </summary>
public partial class UIRewardAll : Singleton<UIRewardAll>
{
    const int MostAtOnce = 25;
    const float NoticeTime = 2, Late = 0.5f;

    // What the caller says of the next result, directly before he shows it.
    public static bool isShowEvent, isShowBonus, isShowPiece, isAllowShowSub;
    public static readonly int[] itemShowPiece = new int[MostAtOnce];
    public static int needMorePeace, shipPieceType;

    /// <summary>The player leaves a battle for the event: the home screen leads on to it, and clears this.</summary>
    public static bool isGoEvent;

    /// <summary>The faces of the pilots, from the first on.</summary>
    public static Picture[] sprPilot =>
        field ??= [.. Enumerable.Range((int)PILOT1, SyncDataUtil.MAX_PILOT).Select(static kind => GetSprite((TypeRewardAll)kind))];

    readonly LinkedList<ShowItemData> showDataQueue = [];
    ShowItemData current, latest;
    bool isFlying;
    double goneAt = -1;
    Routine presenting, telling;

    public static bool IsShowing() => instanceExists && _instance.current != null;

    /// <summary>It has left by itself a moment ago: the key or the press that should have closed it is not for the screen below.</summary>
    public static bool HasJustGone => instanceExists && Time.Real < _instance.goneAt + Late;

    /// <summary>Shows kinds of <see cref="TypeRewardAll"/> with their amounts.</summary>
    /// <param name="isOnlyAnim">The icons only fly past.</param>
    public static void ShowItem(IReadOnlyList<int> itemType, IReadOnlyList<int> valueItem, bool isRewardSub = false, bool isOnlyAnim = false, int typeSub = 0,
        string timeSub = "", int dayLeft = 0, string titleHeader = "", string cachedBindingToken = "", Action onClickClose = null) =>
        Instance.Take(new(itemType, valueItem, isRewardSub, isOnlyAnim, typeSub, timeSub, dayLeft, titleHeader, onClickClose) { bindingToken = cachedBindingToken });

    public static void ShowItem(TypeRewardAll kind, int amount) => ShowItem([(int)kind], [amount]);

    public static void ShowItem(IReadOnlyList<(TypeRewardAll Kind, int Amount)> prizes) =>
        ShowItem([.. prizes.Select(static prize => (int)prize.Kind)], [.. prizes.Select(static prize => prize.Amount)]);

    public static void ShowGold(int value, bool isOnlyAnim = false) => ShowItem([(int)GOLD], [value], isOnlyAnim: isOnlyAnim);

    public static void ShowCrystal(int value, bool isOnlyAnim = false) => ShowItem([(int)CRYSTAL], [value], isOnlyAnim: isOnlyAnim);

    /// <summary>Letters of the big event, by their places in its word.</summary>
    public static void ShowLetter(IReadOnlyList<int> itemType, IReadOnlyList<int> valueItem, Action onClickClose) =>
        Instance.Take(new([.. itemType.Select(static _ => (int)NONE)], valueItem, onClickClose: onClickClose)
        {
            pictures = [.. itemType.Select(static letter => Atlas.Load("ui/icons/mail", $"turn{letter % 11 + 1}"))],
        });

    /// <summary>Only lets the icon fly past.</summary>
    public static void ShowOnlyAnim(TypeRewardAll typeReward) => Instance.FlyPast([typeReward, typeReward, typeReward], withPiece: false);

    /// <param name="typeGift">A second icon, or none.</param>
    public static void ShowOnlyAnimNew(TypeRewardAll typeReward, TypeRewardAll typeGift, bool isShowPiece) =>
        Instance.FlyPast(typeGift == NONE ? [typeReward] : [typeReward, typeGift], isShowPiece);

    /// <summary>Shows the sum of several results, without any flight.</summary>
    public static void ShowItemTotal(IReadOnlyList<int> itemType, IReadOnlyList<int> valueItem) => Instance.Take(new(itemType, valueItem) { isTotal = true });

    /// <summary>Shows it after whatever is claimed next.</summary>
    public static void AddShowItemData(ShowItemData data) => Instance.showDataQueue.AddLast(data);

    /// <summary>Offers the last result a second time for a video. Call it after the show that it belongs to.</summary>
    /// <param name="doneActive">Grants it again, and shows it.</param>
    public static void ShowVideoX2(IEnumerator<Wait> doneActive, PlacementName where, bool isAnalyticShow)
    {
        if (!instanceExists || _instance.latest is not { } result)
            return;
        (result.doneActive, result.where) = (doneActive, where);
        if (isAnalyticShow)
            AnalysticManager.VideoPopupShow(where);
        if (result == _instance.current && !_instance.isFlying)
            _instance.ShowButtons();
    }

    /// <summary>
    /// For the back key, and before all popups are hidden: skips the flight of the rewards, or claims what is on view. False where nothing is shown.
    /// </summary>
    public static bool GoOn()
    {
        if (!IsShowing())
            return false;
        if (_instance.isFlying)
            _instance.ClickSkipAnim();
        else
            _instance.ClickClaim();
        return true;
    }

    /// <summary>The icon of a reward, null for none.</summary>
    public static Picture GetSprite(TypeRewardAll kind) => kind == NONE ? null : RewardLook.Of(kind).Icon;

    /// <summary>Takes the sign of a video away from who has just bought them off.</summary>
    public static void SetIconAds(Image icon)
    {
        if (ItemManager.IsAdFree)
            icon.Picture = Atlas.Load(Icon.PathOf(RewardVideo.Sign));
    }

    /// <summary>The reward that is a ship's skin, or none.</summary>
    public static TypeRewardAll GetTypeShipSkin(int ship, int skin) =>
        ship is >= 1 and <= 10 && skin is >= 2 and <= 6 || ship is >= 11 and <= 13 && skin is >= 1 and <= 3
            ? Enum.Parse<TypeRewardAll>($"SKIN_SHIP_{ship}{skin}")
            : NONE;

    public static TypeRewardAll GetTypeDroneSkin(int drone, int skin) =>
        drone is >= 1 and <= 10 && skin is >= 1 and <= 4 ? Enum.Parse<TypeRewardAll>($"DRONE{drone}_SKIN{skin}") : NONE;

    /// <summary>A touch of the hand: 1 light, 2 firm. Desktops have nothing that could give it.</summary>
    public static void Vibrate(int volume) { }

    /// <summary>For two seconds or as long as it takes to read: an achievement is reached.</summary>
    public static void ShowAchivementNoti(string achievement)
    {
        var ui = Instance;
        ui.Halt(ui.telling);
        ui.telling = ui.Run(ui.Tell(achievement));
    }

    /// <summary>What has counted it may be a screen that still comes up: it makes way for that.</summary>
    IEnumerator<Wait> Tell(string text)
    {
        const float Arrival = 1.2f, Slide = 60, Come = 0.3f, Glance = 0.2f, Sway = 30, Highest = 560, Lowest = -560;
        yield return Wait.Real(Arrival);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        achievement.Text = text;
        var rect = achivementNoti.Rect;
        var place = Free();
        achivementNoti.Host.SetActive(true);
        Move(from: Slide, to: 0, alpha: 1, Ease.OutBack);
        for (var left = Math.Max(NoticeTime, TimeToRead(text)); left > 0; left -= Glance)
        {
            yield return Wait.Real(Glance);
            if (Free() is var free && Math.Abs(free - place) > Sway)
                rect.AnchoredMoveYTo(place = free, Come).With(Ease.OutCubic).Unscaled();
        }
        Move(from: 0, to: Slide, alpha: 0, Ease.InQuad);
        yield return Wait.Real(Come);
        achivementNoti.Host.SetActive(false);

        float Free() => ToastManager.FreeHeight(rect.Size / 2, Highest, Lowest, rect);

        void Move(float from, float to, float alpha, Ease ease)
        {
            Tweens.Stop(rect);
            Tweens.Stop(noticeLook);
            noticeLook.Alpha = 1 - alpha;
            noticeLook.FadeTo(alpha, Come).Unscaled();
            rect.AnchoredPosition = new(0, place + from);
            rect.AnchoredMoveYTo(place + to, Come).With(ease).Unscaled();
        }
    }

    protected override void OnWake()
    {
        _instance = this;
        Build();
    }

    protected override void OnFrame()
    {
        if (current != null && !UIItemInfo.isShow && Input.Down(Key.Enter))
        {
            Input.Use(Key.Enter);
            GoOn();
        }
    }

    void Take(ShowItemData data)
    {
        if (data.isOnlyAnim || data.types.Count == 0)
        {
            FlyPast([.. data.types.Select(static kind => (TypeRewardAll)kind)], withPiece: false);
            data.onClickClose?.Invoke();
            return;
        }
        data.isShowEvent = isShowEvent;
        (data.isShowBonus, data.isShowPiece, data.needMorePeace, data.shipPieceType) = (isShowBonus, isShowPiece, needMorePeace, shipPieceType);
        data.pieces = Array.ConvertAll(itemShowPiece, static mark => mark == 1);
        isShowEvent = isShowBonus = isShowPiece = false;
        needMorePeace = 0;
        Array.Clear(itemShowPiece);

        for (var start = 0; start < data.types.Count; start += MostAtOnce)
        {
            latest = data.types.Count <= MostAtOnce ? data : data.Part(start, MostAtOnce, start + MostAtOnce >= data.types.Count);
            showDataQueue.AddLast(latest);
        }
        ShowNext();
        wallet.Refresh();
    }

    /// <summary>False where nothing waits and nothing is shown.</summary>
    bool ShowNext()
    {
        if (current != null || showDataQueue.First is not { } next)
            return current != null;
        showDataQueue.RemoveFirst();
        current = next.Value;
        isFlying = true;
        EventBackButton.InitInstance(); // in a scene without one the key claims all the same
        presenting = Run(Present());
        return true;
    }
}
