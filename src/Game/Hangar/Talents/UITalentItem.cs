/*
 * Builds one pressable hexagon for a talent. The constructor lays out the parts and leaves the
 * level blank, so Show must run before the item tells anything, and again after the level changes.
 * Lit works apart from Show: it switches the glow and the colour of the level.
 */
namespace Torvane;

/// <summary>A talent on the wheel: its picture on a hexagon that grows more precious with it, and its level.</summary>
public sealed class UITalentItem : Button
{
    const float Side = 104;

    static readonly Look light = new() { Additive = 1 };

    public Image imgRank, select;
    public Icon imgIcon;
    public Label txtLevel;

    readonly TalentID talent;

    UITalentItem() { }

    public UITalentItem(TalentID talent, Action clicked) : base(Side, Side, clicked)
    {
        this.talent = talent;
        var look = TalentLook.Of(talent);
        Add(new Image("ui/glow", Side * 2.1f, Side * 2.1f, Ink.Gold) { Look = light }.Hidden().Out(out select));
        Add(new Image("ui/hex", Side * 1.12f, Side * 1.12f).Out(out imgRank));
        Add(new Icon(look.Icon, Side * 0.54f).At(0, 3).Out(out imgIcon));
        if (talent != TalentID.POWER_UP)
            Add(look.Mark(36).At(Side * 0.36f, Side * 0.34f));
        Add(new Label("", 22, width: Side + 20, height: 28) { Outline = 3 }.At(0, -Side * 0.43f).Out(out txtLevel));
    }

    public void Show()
    {
        // A level below the top is written as a number, from the top on as the word for the
        // maximum. At level 0 the icon is dimmed to 60 %.
        var level = ItemManager.GetTalentLevel(talent);
        txtLevel.Text = level < Talents.TopOf(talent) ? Text("txt_lv_x", level) : Text("title_max");
        imgRank.Picture = Atlas.Load("ui/hex", TalentLook.TierOf(talent, level).Palette());
        imgIcon.Tint = Color.White.Fade(level > 0 ? 1 : 0.6f);
    }

    /// <summary>Lit, as the chosen one or while the light runs past.</summary>
    public bool Lit
    {
        // The glow's own active state holds the value, so there is no separate flag to keep in
        // step.
        get => select.Host.ActiveSelf;
        set
        {
            select.Host.SetActive(value);
            txtLevel.Tint = value ? Ink.Gold : Ink.White;
        }
    }

    public void Active() => Transform.PunchScale(0.15f, 0.5f, 10, 1).Unscaled();
}
