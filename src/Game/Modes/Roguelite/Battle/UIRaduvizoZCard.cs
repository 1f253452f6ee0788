/*
 * Shows one skill on offer and reports a press on it. The constructor builds the parts once; Deal
 * then reuses them for each new offer, locks the button and starts Spin. Spin flips through other
 * cards, settles on the real one by way of Show and ShowWorth, makes a star blink and unlocks the
 * button at the end. All waits and tweens run on real time, since the battle is halted while cards
 * are shown.
 */
namespace Torvane;

/// <summary>One of the cards to choose from. It spins through others first; then the star that it would add blinks, and it may be pressed.</summary>
public sealed class UIRaduvizoZCard : Button
{
    const int randomCount = 20;
    const float randomTime = 0.8f, Growing = 0.2f, Blink = 0.5f, Seen = 0.5f;

    /// <summary>By kind of skill: its ink, the palette of its card and its word.</summary>
    static readonly Dictionary<RaduvizoZSkill.TYPE, (Color Ink, string Palette, string Word)> looks = new()
    {
        [RaduvizoZSkill.TYPE.ACTIVE] = (Color.Hex("#FFAA61"), "card-orange", "run_active"),
        [RaduvizoZSkill.TYPE.PASSIVE] = (Color.Hex("#7CA5FF"), null, "run_passive"),
        [RaduvizoZSkill.TYPE.WEAPON] = (Ink.Danger, "card-red", "title_weapon"),
    };

    public Action<RaduvizoZSkill> _OnClick;

    public Image back, glow, line;
    public SkillSign itemImage;
    public Label typeText, nameCardTxt, descriptionTxt, gainTxt, pairTxt;
    public SkillSign[] partners = [];
    public StarRow stars;

    Routine spin;
    Tween blink;

    UIRaduvizoZCard() { }

    public UIRaduvizoZCard(Action<RaduvizoZSkill> choose) : base(222, 520)
    {
        _OnClick = choose;
        Host.Add(back = new() { Picture = Atlas.Load("ui/card"), Kind = ImageKind.Sliced });
        Add(new Image("ui/glow", 300, 260) { Look = new() { Additive = 1 } }.Pin(0.5f, 1).At(0, 60).Out(out glow));
        Add(new SkillSign(148).Pin(0.5f, 1).At(0, 30).Out(out itemImage));
        Add(new Label("", 19, width: 190, height: 26) { Outline = 2, Capitals = true }.At(0, 127).Out(out typeText));
        Add(new Label("", 28, width: 200, height: 76, wrap: true) { Outline = 3, Capitals = true }.At(0, 81).Out(out nameCardTxt));
        Add(new StarRow(1, RaduvizoZSkill.MAX_LEVEL, 34).At(0, 21).Out(out stars));
        Add(new Image("ui/fade", 180, 2).At(0, -7).Out(out line));
        Add(new Label("", 21, Ink.Ice, 194, 116, wrap: true) { Outline = 2, Vertical = VerticalAlign.Top }.At(0, -74).Out(out descriptionTxt));
        Add(new Label("", 24, width: 200, height: 30) { Outline = 2.5f }.At(0, -152).Out(out gainTxt));
        var together = new Row(4);
        // The signs are made once, as many as can ever be shown, and ShowWorth switches them on
        // and off. Partners beyond CardWorth.MostPartners would have no place.
        partners = [.. Enumerable.Range(0, CardWorth.MostPartners).Select(static _ => new SkillSign(42))];
        foreach (var sign in partners)
            together.Add(sign);
        Add(together.At(0, -190));
        Add(new Label("", 16, Ink.Gold, 200, 40, wrap: true) { Outline = 2 }.At(0, -232).Out(out pairTxt));
    }

    public RaduvizoZSkill Skill { get; private set; }

    /// <param name="others">What it spins through.</param>
    public void Deal(RaduvizoZSkill skill, IReadOnlyList<CardData> others)
    {
        Skill = skill;
        // Locked until Spin has run to its end, so nobody can take a card that is still changing.
        Interactable = false;
        Transform.LocalScale = new(1, 0);
        Transform.ScaleTo(1, Growing).With(Ease.Linear).Unscaled();
        // A spin left from the previous deal would go on changing the card, and would unlock it
        // too early.
        Halt(spin);
        spin = Run(Spin(others));
    }

    protected override void OnClick() => _OnClick(Skill);

    IEnumerator<Wait> Spin(IReadOnlyList<CardData> others)
    {
        // Ends the blink of the previous deal. Show later paints the stars white again, so none
        // stays half faded.
        blink.Stop();
        back.Picture = Atlas.Load("ui/card"); // three that flash red and blue would be too much for some eyes
        var last = -1;
        // Counts from 1, so there are 19 flips of 0.8 / 20 = 0.04 seconds, about 0.76 in all. With
        // fewer than two cards to flip through, the real one is shown at once.
        for (var i = 1; i < randomCount && others.Count > 1; i++)
        {
            var next = Rand.Looks.Range(0, others.Count);
            // The same card twice in a row would look like a pause, so a repeat moves on by one
            // and wraps around: of 5 cards, a second 4 becomes 0.
            last = next == last ? (next + 1) % others.Count : next;
            Show(others[last], RaduvizoZSkill.MAX_LEVEL, "");
            // Clears gain, partners and pair text, which belong to the real skill and would give
            // it away or mislead during the spin.
            ShowWorth(null);
            yield return Wait.Real(randomTime / randomCount);
        }
        var card = Skill.CardData;
        back.Picture = Atlas.Load("ui/card", looks[card.type].Palette);
        Show(card, Skill.SkillLevel + 1, Describe(card, Skill.SkillLevel));
        ShowWorth(RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>());
        // True when this card would bring the skill to its highest level. The gold look must come
        // after Show, which sets the same word and tints by kind of skill.
        if (Skill.SkillLevel == RaduvizoZSkill.MAX_LEVEL - 1)
        {
            (back.Picture, typeText.Text) = (Atlas.Load("ui/card", "card-gold"), Text("title_max"));
            glow.Tint = line.Tint = typeText.Tint = Ink.Gold;
            SoundManager.Instance.PlaySoundFx("Star 3");
        }
        // SkillLevel is the level before taking the card, and the stars count from 0. A skill at
        // level 2 shows 3 stars, and index 2 is the third, the one to be gained. The level must
        // therefore be below MAX_LEVEL.
        var star = stars.stars[Skill.SkillLevel];
        blink = star.FadeTo(0.15f, Blink).BackAndForth().Unscaled();
        yield return Wait.Real(Seen); // it lies where somebody may still press to fly
        Interactable = true;
    }

    /// <summary>What the next level brings, and below it what the skill is, for who has forgotten. The last one says it all.</summary>
    static string Describe(CardData card, int level) =>
        level == 0 || card.GetLocalizeStatDescriptions(level) is not { } next ? card.LocalizeDescription
        : level == RaduvizoZSkill.MAX_LEVEL - 1 ? next
        : Text(() => $"<color=white>{card.GetLocalizeStatDescriptions(level)}</color>\n<size=17>{card.LocalizeDescription}</size>");

    /// <summary>What it would do for this ship.</summary>
    void ShowWorth(RaduvizoZCallSkill.Post ship)
    {
        // Without a ship the gain is 0 and the lists are empty, so each line below falls back to
        // blank.
        var gain = ship == null ? 0 : CardWorth.GainOf(Skill, ship);
        gainTxt.Text = gain > 0 ? Text("run_card_damage", gain) : "";
        var (together, pair) = ship == null ? ([], null) : CardWorth.PartnersOf(Skill, ship);
        for (var i = 0; i < partners.Length; i++)
        {
            partners[i].Show(i < together.Count ? together[i].CardData : null);
            partners[i].Host.SetActive(i < together.Count);
        }
        pairTxt.Text = pair == null ? "" : Text(pair);
    }

    void Show(CardData card, int level, string description)
    {
        var (ink, _, word) = looks[card.type];
        (glow.Tint, line.Tint, typeText.Tint) = (ink.Fade(0.35f), ink.Fade(0.7f), ink);
        itemImage.Show(card);
        typeText.Text = Text(word);
        nameCardTxt.Text = card.Name;
        descriptionTxt.Text = description;
        stars.Count = level;
        // Undoes the fading of a blink that was stopped midway and the tint it left.
        foreach (var star in stars.stars)
            star.Tint = Color.White;
    }
}
