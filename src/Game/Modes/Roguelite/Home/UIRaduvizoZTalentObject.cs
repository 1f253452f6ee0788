/*
 * Draws one talent as a button with its frame, icon, badge, selection glow and the line to its
 * parent. The constructor fixes the shape and the position of the parts, and Show colours them by
 * the state in the talent tree, so it must be called again after that state changes. A click only
 * hands the object to the callback; whoever owns the tree sets Selected.
 */
namespace Torvane;

/// <summary>A talent of the tree, with the line that leads to it.</summary>
public sealed class UIRaduvizoZTalentObject : Button
{
    const float Side = 100, Thick = 8;

    static readonly Look light = new() { Additive = 1 };

    public readonly RaduvizoZTalentSO talentSO;
    public Image Frame, Sign, Connector, Glow;
    public Badge notify;

    UIRaduvizoZTalentObject() { }

    /// <param name="below">From here to the talent that it grows from; none for the root.</param>
    public UIRaduvizoZTalentObject(RaduvizoZTalentSO talent, Vector2? below, Action<UIRaduvizoZTalentObject> select) : base(Side, Side)
    {
        Clicked = () => select(this);
        talentSO = talent;
        // The line is centred halfway to the parent and turned from upright: a way of (-216, 0)
        // gives length 216, centre (-108, 0) and 90 degrees.
        if (below is { } way)
            Add(new Image(Picture.White, Thick, way.Length()).At(way.X / 2, way.Y / 2).Turned(float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y))).Out(out Connector));
        Add(new Image("ui/glow", Side * 2.1f, Side * 2.1f, Ink.Gold) { Look = light }.Hidden().Out(out Glow));
        var size = talent.isSpecial ? 1.26f : 1.04f;
        Add(new Image("ui/hex", Side * size, Side * size).Out(out Frame));
        Add(new Image(talent.Icon, Side * size * 0.5f, Side * size * 0.5f).At(0, 3).Out(out Sign));
        this.WithArrow(out notify);
    }

    public bool Selected
    {
        get => Glow.Host.ActiveSelf;
        set => Glow.Host.SetActive(value);
    }

    public void Show()
    {
        var tree = RaduvizoZTalent.Instance;
        var (isLearned, isOpen) = (tree.GetTalentActiveState(talentSO.Row, talentSO.Side), tree.GetTalentLockState(talentSO.Row, talentSO.Side));
        // The side is tested first, so a special talent at the right is still Mythic.
        var own = talentSO.Side == RaduvizoZTalent.Right ? Tier.Mythic : talentSO.isSpecial ? Tier.Legend : Tier.Rare;
        Frame.Picture = Atlas.Load("ui/hex", own.Palette());
        Frame.Tint = Sign.Tint = Color.White.Fade(isLearned ? 1 : isOpen ? 0.75f : 0.38f);
        notify.Count = tree.CanLearn(talentSO) ? -1 : 0;
        // The root was made without a line.
        if (Connector != null)
            Connector.Tint = isLearned ? Ink.Cyan : isOpen ? Ink.Cyan.Fade(0.5f) : Ink.Faint.Fade(0.5f);
    }
}
