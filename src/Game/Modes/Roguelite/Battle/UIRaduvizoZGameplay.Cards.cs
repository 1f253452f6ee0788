/*
 * Opens and closes the choice of cards. SetCards refreshes the owned skills, pauses sounds, fades
 * the sheet in and deals a skill to each card. A press comes back to OnChooseCard, which accepts
 * one answer per deal, fades out, resumes the sounds and passes the answer on through
 * _OnChooseCard. The run may answer that with another SetCards.
 */
namespace Torvane;

/// <summary>Three cards over the battle, which stands still meanwhile.</summary>
public partial class UIRaduvizoZGameplay
{
    const float Coming = 0.4f, BACKGROUND_ALPHA = 0.65f;

    /// <summary>The card that was taken, or nothing for new ones.</summary>
    public Action<RaduvizoZSkill> _OnChooseCard;

    public List<UIRaduvizoZCard> Cards = [];
    public SideButton RerollButton;
    public Badge rerolls;
    public SceneObject cardCanvas;
    public CanvasGroup cardGroup;
    public Image cardBackground;
    public SkillSign[] activeSkillSlots = [], passiveSkillSlots = [];

    /// <summary>Beams and the like, which hum on while time stands still.</summary>
    readonly List<AudioSource> halted = [];

    /// <summary>
    /// True from SetCards until the first answer; later presses during the fade find it false.
    /// </summary>
    bool isWaiting;

    public bool IsShowingCards => cardCanvas.Active;

    /// <summary>How often new ones may be asked for.</summary>
    public int Rerolls
    {
        set
        {
            // The button goes away at 0, so no more new cards can be asked for than the run has
            // granted.
            rerolls.Count = value;
            RerollButton.Host.SetActive(value > 0);
        }
    }

    public void SetCards(IReadOnlyList<RaduvizoZSkill> skills)
    {
        UpdateSkillSlots();
        HoldSounds();
        cardCanvas.SetActive(true);
        Tweens.Stop(cardGroup);
        Tweens.Stop(cardBackground);
        cardBackground.Tint = Ink.Deep.Fade(0);
        cardBackground.FadeTo(BACKGROUND_ALPHA, Coming).Unscaled();
        cardGroup.Alpha = 0;
        cardGroup.FadeTo(1, Coming / 2).Unscaled();
        var spinning = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>()?.AllCurrentCardData ?? [];
        for (var i = 0; i < Cards.Count; i++)
        {
            // There may be fewer skills than cards; those left over are hidden and not dealt.
            Cards[i].Host.SetActive(i < skills.Count);
            if (i < skills.Count)
                Cards[i].Deal(skills[i], spinning);
        }
        isWaiting = true;
        WKPlayerAI.instance?.OnRavUSetCard();
        SoundManager.Instance.PlaySoundFx("Card Deal");
    }

    /// <summary>Nothing asks for new cards. Whoever presses twice chooses once.</summary>
    public void OnChooseCard(RaduvizoZSkill skill)
    {
        if (!isWaiting)
            return;
        isWaiting = false;
        SetCardChoosing(false);
        SoundManager.Instance.PlaySoundFx("Card Flip");
        cardBackground.FadeTo(0, Coming).Unscaled();
        cardGroup.FadeTo(0, Coming).Unscaled().Then(() =>
        {
            cardCanvas.SetActive(false);
            foreach (var source in halted)
                source.Resume();
            // Comes last, because with points left or after a reroll the listener calls SetCards
            // at once. Hiding the sheet after that would hide the new cards, and the halted list
            // would already hold other sounds.
            _OnChooseCard?.Invoke(skill);
        });
    }

    void HoldSounds()
    {
        halted.Clear();
        Scenes.FindAll(halted);
        // Keeps only what is playing now, without the music. So only sounds that were paused here
        // are resumed, and silent ones don't start.
        halted.RemoveAll(static source => !source.Playing || source.Group == Audio.Bgm);
        foreach (var source in halted)
            source.Pause();
    }

    void UpdateSkillSlots()
    {
        var skills = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();
        SkillSign.ShowAll(activeSkillSlots, skills?.PlayerActiveSkills ?? [], SkillSlots);
        // The last argument is how many places show at least: with 3 passive skills, five of the
        // 12 slots are visible, two of them empty.
        SkillSign.ShowAll(passiveSkillSlots, skills?.PlayerPassiveSkills ?? [], SkillSlots);
    }
}
