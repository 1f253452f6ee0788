namespace Torvane;

/// <summary>The campaign map: it opens where the player has been, and glides to where he goes on.</summary>
public partial class UIChooseLevel
{
    const int GlideFromLevel = 5, LongWay = 33, LongStart = 30, ShortWay = 9, ShortStart = 4;
    const float FirstGlide = 2, Glide = 1, SeenFrom = -0.2f, SeenTo = 1.2f, TakeOff = 0.3f, Flight = 0.55f;

    /// <summary>The levels in their order: level 1 first.</summary>
    public List<LevelItem> listLevel = [];

    public ScrollView scrollRect;
    internal CampaignRoad road;

    /// <summary>Marks the level where the player goes on: his ship stands there.</summary>
    public Transform fxSelectLV;

    /// <summary>Where it stands, seen from the level.</summary>
    public Vector2 posFxSelect = new(0, 76);

    Tween glide;

    /// <summary>He left the map or a battle for an upgrade, and goes on where he was.</summary>
    bool isBackFromHangar;

    /// <summary>He has won a star that was left after the last level, and goes on to the next one.</summary>
    bool collectsStars;

    /// <summary>Hides the levels that are out of view.</summary>
    public void ListenerMethod(float x, float y)
    {
        foreach (var item in listLevel)
        {
            var height = item.Transform.Position.Y / Renderer.View.Y + 0.5f;
            item.SetSeen(height is > SeenFrom and < SeenTo);
        }
    }

    /// <summary>By keyboard: the arrows fly the ship from level to level, and Enter opens the one where it stands. In other modes it presses their golden button.</summary>
    protected override void OnFrame()
    {
        const int Notches = 3;
        const float Fade = 8;
        StepGlide();
        head.Alpha = Math.Clamp(head.Alpha + (ZELPlugins.PopupManager.Instance.popupStacks.Count > 0 ? -Fade : Fade) * Time.UnscaledDelta, 0, 1);
        if (ItemManager.isTutorial || !ZELPlugins.PopupManager.IsScreenFree)
            return;
        if (!btnCampaign.IsOpen)
        {
            if (Input.Down(Key.Enter))
                EnterKey.Press(Array.Find(Modes, static mode => mode.IsOpen)?.group.InChildren<MainButton>());
            return;
        }
        if (fxSelectLV.Parent.Host.Get<LevelItem>() is not { } here)
            return;
        if (Input.Down(Key.Up) && here.level >= passlevel)
            scrollRect.OnWheel(Notches); // to see what is to come
        else if (Input.Down(Key.Up))
            FlyTo(here.level + 1);
        else if (Input.Down(Key.Down) && here.level > 1)
            FlyTo(here.level - 1);
        else if (Input.Down(Key.Enter))
            EnterKey.Press(here.btnLevel);
    }

    /// <summary>The answer may come when the player has gone on.</summary>
    static void ShowFriends()
    {
        foreach (var item in instance.OrNull()?.listLevel ?? [])
            item.ShowFriends();
    }

    void FlyTo(int level)
    {
        const float Hop = 0.25f;
        var from = fxSelectLV.Position;
        listLevel[level - 1].Host.SetActive(true);
        listLevel[level - 1].SetFxSelect();
        fxSelectLV.Position = from;
        Tweens.Stop(fxSelectLV);
        fxSelectLV.LocalMoveTo(posFxSelect, Hop);
        glide.Stop();
        GlideTo(level - 1, Hop);
    }

    void PlaceMap()
    {
        var isBack = ItemManager.isBackSelectLV;
        var isFirst = !isBack && GAMESTATE.scrollLevelFirstTime;
        // The level before which it opens, and the one in the middle of the view at the end, as places in the list.
        var (from, to) = isBack ? (ItemManager.levelShowRecommend - ShortStart, ItemManager.levelShowRecommend)
            : isFirst ? (levelAhead - LongStart, levelAhead - 1)
            : ItemManager.IsCampaignWon ? (levelAhead - ShortStart, levelAhead - 1)
            : (GAMESTATE.recordlevelPlay - ShortStart, GAMESTATE.recordlevelPlay);
        var isFar = isBack ? ItemManager.levelShowRecommend >= ShortWay : isFirst ? levelAhead >= LongWay : from + ShortStart >= ShortWay;

        if (passlevel >= GlideFromLevel)
        {
            if (isFar)
                scrollRect.Offset = OffsetOf(from);
            GlideTo(to, isFirst ? FirstGlide : Glide);
        }
        (isBackFromHangar, ItemManager.isBackSelectLV) = (isBack, false);
        ListenerMethod(0, 0);
        if (ItemManager.isPassCampaign)
            FlyOn();
    }

    void GlideTo(int index, float seconds)
    {
        glide = Tweens.Drive(scrollRect, scrollRect.Offset.Y, OffsetOf(index).Y, seconds, y =>
        {
            if (Input.PointerHeld)
                glide.Pause();
            else
                scrollRect.Offset = new(0, y);
        });
    }

    /// <summary>A finger that only taps holds it up, one that moves the map ends it.</summary>
    void StepGlide()
    {
        if (scrollRect.IsMoving)
            glide.Stop();
        else if (!Input.PointerHeld)
            glide.Resume();
    }

    void StayAt(Vector2 place)
    {
        glide.Stop();
        scrollRect.Place = place;
    }

    Vector2 OffsetOf(int index) => scrollRect.OffsetOf((RectTransform)listLevel[Math.Clamp(index, 0, listLevel.Count - 1)].Transform);

    static bool HasNewStars => starsSeen >= 0 && ItemManager.GetAllCurrentStar() > starsSeen;

    /// <summary>New stars fall into their places, and bring the next gate nearer.</summary>
    void CelebrateStars()
    {
        if (HasNewStars)
        {
            listLevel.ElementAtOrDefault(GAMESTATE.recordlevelPlay - 1)?.DropStar(TakeOff / 2);
            gate.Celebrate(starsSeen);
            collectsStars = ItemManager.IsCampaignWon;
        }
        starsSeen = ItemManager.GetAllCurrentStar();
    }

    /// <summary>The ship flies from the level that was just won to the next, which opens.</summary>
    void FlyOn()
    {
        var won = listLevel.ElementAtOrDefault(passlevel - 2);
        if (won == null || fxSelectLV.Parent != listLevel[passlevel - 1].Transform)
            return;
        fxSelectLV.LocalPosition = fxSelectLV.Parent.ToLocal(won.Transform.ToWorld(posFxSelect));
        fxSelectLV.LocalMoveTo(posFxSelect, Flight).With(Ease.InOutCubic).Delay(TakeOff);
        Tweens.Drive(road, passlevel - 1, passlevel, Flight, reached => road.reached = reached).With(Ease.InOutCubic).Delay(TakeOff);
        road.reached = passlevel - 1;
        listLevel[passlevel - 1].BreakOpen(TakeOff + Flight * 0.85f);
    }
}
