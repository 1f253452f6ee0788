namespace Torvane;

/// <summary>The sign of a skill on its hexagon: gold acts by itself, blue helps, red is the gun. Who rests on it reads what it is.</summary>
public sealed class SkillSign : Image
{
    const float SignShare = 0.56f, LevelShare = 0.34f;

    public Image sign;
    public Label level;
    public Tip tip;

    SkillSign() { }

    public SkillSign(float size, CardData? card = null) : base("skills/hex-active", size, size)
    {
        Add(new Image(Picture.White, size * SignShare, size * SignShare).Out(out sign));
        Add(new Label("", size * LevelShare) { Outline = 3 }.Pin(0.5f, 0).At(0, -size * 0.06f).Out(out level));
        Host.Add(tip = new());
        Show(card);
    }

    /// <summary>Nothing is an empty place.</summary>
    public void Show(CardData? card)
    {
        sign.Host.SetActive(card != null);
        (Picture, Tint) = card is { } data ? (FrameOf(data.type), Color.White) : (Atlas.Load("skills/hex-passive"), Color.White.Fade(0.2f));
        if (card != null)
            sign.Picture = card.Value.Icon;
    }

    /// <summary>One that the ship has, with its level.</summary>
    public void Show(RaduvizoZSkill skill)
    {
        Show(skill?.CardData);
        level.Text = skill == null ? "" : $"{skill.SkillLevel}";
        tip.text = skill == null ? "" : $"{skill.CardData.Name}\n{skill.CardData.LocalizeDescription}";
        TakesPresses = skill != null;
    }

    /// <summary>One for each; places that are left stay empty, but no more of them than <paramref name="least"/>.</summary>
    public static void ShowAll(SkillSign[] slots, IReadOnlyList<RaduvizoZSkill> skills, int least = 0)
    {
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i].Show(i < skills.Count ? skills[i] : null);
            slots[i].Host.SetActive(i < Math.Max(least, skills.Count));
        }
    }

    static Picture FrameOf(RaduvizoZSkill.TYPE type) => Atlas.Load(type switch
    {
        RaduvizoZSkill.TYPE.ACTIVE => "skills/hex-active",
        RaduvizoZSkill.TYPE.WEAPON => "skills/hex-weapon",
        _ => "skills/hex-passive",
    });
}
