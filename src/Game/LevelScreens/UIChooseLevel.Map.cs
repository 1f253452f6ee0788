namespace Torvane;

/// <summary>The campaign map: it opens where the player has been, and glides to where he goes on.</summary>
public partial class UIChooseLevel
{
    const int GlideFromLevel = 5, LongWay = 33, LongStart = 30, ShortWay = 9, ShortStart = 4;
    const float FirstGlide = 2, Glide = 1, SeenFrom = -0.2f, SeenTo = 1.2f, Flight = 0.9f;

    /// <summary>The levels in their order: level 1 first.</summary>
    public List<LevelItem> listLevel = [];

    /// <summary>Marks of the special levels, one for each six levels.</summary>
    public List<SceneObject> listLevelSpecial = [];

    public ScrollView scrollRect;

    /// <summary>Marks the level where the player goes on: his ship stands there.</summary>
    public Transform fxSelectLV;

    /// <summary>Where it stands, seen from the level.</summary>
    public Vector2 posFxSelect = new(0, 76);

    Tween glide;

    /// <summary>Hides the levels that are out of view.</summary>
    public void ListenerMethod(float x, float y)
    {
        foreach (var item in listLevel)
        {
            var height = item.Transform.Position.Y / Renderer.View.Y + 0.5f;
            item.Host.SetActive(height is > SeenFrom and < SeenTo);
        }
    }

    /// <summary>Special levels that the player has passed lose their marks.</summary>
    public void CheckLevelSpecial()
    {
        const int Each = 6, Most = 10;
        var passed = Math.Clamp((CampaignLevel - 1) / Each, 0, Most);
        for (var i = 0; i < Math.Min(passed, listLevelSpecial.Count); i++)
            listLevelSpecial[i].SetActive(false);
    }

    /// <summary>By keyboard: the arrows move the map, and Enter opens the level where the ship stands.</summary>
    protected override void OnFrame()
    {
        const int Notches = 3;
        if (ItemManager.isTutorial || !btnCampaign.IsOpen || !ZELPlugins.PopupManager.IsScreenFree)
            return;
        if (Input.Down(Key.Up))
            scrollRect.OnWheel(Notches);
        else if (Input.Down(Key.Down))
            scrollRect.OnWheel(-Notches);
        else if (Input.Down(Key.Enter))
            fxSelectLV.Parent.Host.Get<LevelItem>()?.ClickLevel();
    }

    void PlaceMap()
    {
        var isBack = ItemManager.isBackSelectLV;
        var isFirst = !isBack && GAMESTATE.scrollLevelFirstTime;
        // The level before which it opens, and the one in the middle of the view at the end, as places in the list.
        var (from, to) = isBack ? (ItemManager.levelShowRecommend - ShortStart, ItemManager.levelShowRecommend)
            : isFirst ? (passlevel - LongStart, passlevel - 1)
            : (GAMESTATE.recordlevelPlay - ShortStart, GAMESTATE.recordlevelPlay);
        var isFar = isBack ? ItemManager.levelShowRecommend >= ShortWay : isFirst ? passlevel >= LongWay : GAMESTATE.recordlevelPlay >= ShortWay;

        if (passlevel >= GlideFromLevel)
        {
            if (isFar)
                scrollRect.Offset = OffsetOf(from);
            GlideTo(to, isFirst ? FirstGlide : Glide);
        }
        ItemManager.isBackSelectLV = false;
        ListenerMethod(0, 0);
        if (ItemManager.isPassCampaign)
            FlyOn();
    }

    /// <summary>A finger on the map has the last word.</summary>
    void GlideTo(int index, float seconds)
    {
        glide = Tweens.Drive(scrollRect, scrollRect.Offset.Y, OffsetOf(index).Y, seconds, y =>
        {
            if (scrollRect.IsMoving || Input.PointerHeld)
                glide.Stop();
            else
                scrollRect.Offset = new(0, y);
        });
    }

    Vector2 OffsetOf(int index) => scrollRect.OffsetOf((RectTransform)listLevel[Math.Clamp(index, 0, listLevel.Count - 1)].Transform);

    /// <summary>The ship comes from the level that was just won.</summary>
    void FlyOn()
    {
        var won = listLevel.ElementAtOrDefault(passlevel - 2);
        if (won == null || fxSelectLV.Parent != listLevel[passlevel - 1].Transform)
            return;
        fxSelectLV.LocalPosition = fxSelectLV.Parent.ToLocal(won.Transform.ToWorld(posFxSelect));
        fxSelectLV.LocalMoveTo(posFxSelect, Flight).With(Ease.InOutCubic);
    }
}
