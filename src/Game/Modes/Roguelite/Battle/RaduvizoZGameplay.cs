using Mode = Torvane.RaduvizoZ.CONSTANTS.GAMESTATE;
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>One run of the roguelite mode: its clock, its cards and its end.</summary>
public partial class RaduvizoZGameplay : Component
{
    const float NextWaveAfter = 2;
    const int Refreshes = 3;

    /// <summary>Raised when the player has taken his last card of a level-up.</summary>
    public static event Action _OnEndChooseCard;

    public static RaduvizoZGameplay instance;

    public UIRaduvizoZGameplay UI;

    /// <summary>Seconds spent in each wave.</summary>
    readonly List<int> waveTimes = [];

    readonly List<UISkillItem.Data> UISkillData = [];
    STimer timer, waitSpawnWave;
    int skillPoint, addSkillPoint, rerollPoint, oldTime;
    bool isOver;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    static RaduvizoZManager Manager => RaduvizoZManager.Instance;

    /// <summary>Cards that may still be taken.</summary>
    public int SkillPoint => skillPoint;

    protected override void OnWake()
    {
        instance = this;
        (timer, waitSpawnWave) = (TimerManager.inst.PopSTimer(), TimerManager.inst.PopSTimer());
        UI._OnChooseCard = OnChooseCard;
        ItemRaduvizoZLucky._HitLucky += AddSkillPoint;
        PerfectionistTalentSkill.OnAddSkillPoint += AddSkillPoint;
        Ship._OnLevelChange += OnLevelChange;
        Manager.OnStartWave += SetWave;
        Manager.OnEndGame += OnEndGame;
        timer.Start(1, () => UI.Time++, isLoop: true);
        UI.Rerolls = rerollPoint = Ship.RemoveTalentSkill(TALENT_SKILL.REFRESHER) ? Refreshes : 0;
        UI.Wave = 1;
    }

    protected override void OnDestroyed()
    {
        ItemRaduvizoZLucky._HitLucky -= AddSkillPoint;
        PerfectionistTalentSkill.OnAddSkillPoint -= AddSkillPoint;
        Ship._OnLevelChange -= OnLevelChange;
        Manager.OnStartWave -= SetWave;
        Manager.OnEndGame -= OnEndGame;
        TimerManager.inst.PushSTimer(timer);
        TimerManager.inst.PushSTimer(waitSpawnWave);
    }

    /// <summary>Who closes the program has ended his run, and is paid for it. Once the last boss has fallen it is won, though the result is still to come.</summary>
    protected override void OnQuit()
    {
        if (isOver)
            return;
        if (GameManager.IsWon)
            Settle(true);
        else if (GameManager.state is GameManager.State.Playing or GameManager.State.GameOver)
            Settle(false);
    }

    void AddSkillPoint() => addSkillPoint++;

    void SetWave(int wave)
    {
        UI.Wave = wave;
        if (wave > 1)
            EndWaveTime();
    }

    void EndWaveTime()
    {
        waveTimes.Add(UI.Time - oldTime);
        oldTime = UI.Time;
    }

    void OnLevelChange(int wave)
    {
        // The ship may have fallen since the box broke.
        if (isOver || GameManager.state != GameManager.State.Playing)
            return;
        skillPoint = Ship.GetWaveSkillPoint(wave) + addSkillPoint;
        addSkillPoint = 0;
        UISkillData.Clear();
        Deal();
    }

    void Deal()
    {
        var cards = CardDealer.Deal(Ship.Level, RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>());
        if (cards.Count == 0)
        {
            GoOn();
            return;
        }
        Manager.SetGameState(Mode.CARD_CHOOSING);
        UI.SetCards(cards);
    }

    /// <param name="skill">Nothing asks for other cards.</param>
    void OnChooseCard(RaduvizoZSkill skill)
    {
        if (skill == null)
            UI.Rerolls = --rerollPoint;
        else
        {
            skillPoint--;
            AddUISkillData(skill);
            RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>().AddSkill(skill);
            if (WKPlayerAI.instance != null)
                WKPlayerAI.instance.isChoosingCard = false;
        }
        if (skillPoint > 0)
            Deal();
        else
            GoOn();
    }

    /// <summary>A skill that is taken twice has one line.</summary>
    void AddUISkillData(RaduvizoZSkill skill)
    {
        if (UISkillData.Find(line => line.Card == skill.CardData) is { } known)
            known.NextLevel++;
        else
            UISkillData.Add(new(skill, skill.SkillLevel + 1));
    }

    void GoOn()
    {
        UI.LevelUpSkill(UISkillData);
        Manager.SetGameState(Mode.PLAYING);
        waitSpawnWave.Start(NextWaveAfter, static () => _OnEndChooseCard?.Invoke());
    }
}
