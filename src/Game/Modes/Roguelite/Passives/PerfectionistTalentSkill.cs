using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>Five waves without a hit bring a card, twice in a run. A talent gives it from the start.</summary>
public sealed class PerfectionistTalentSkill : RaduvizoZSkill
{
    public static event Action OnAddSkillPoint;

    const int SKILL_POINT_MAX = 2, Waves = 5;

    UIRaduvizoZGameplay.Post screen;
    int shipHp, waveStart, currentSkillPoint;
    bool isDirty;

    public override TYPE SkillType => TYPE.TALENT;

    public override void Initialize(Transform characterTF) =>
        (shipHp, screen) = (ShipStatsManager.Instance.Hp, RaduvizoZEvent.ReadPost<UIRaduvizoZGameplay.Post>());

    public override void SkillExecute()
    {
        if (isDirty)
            return;
        isDirty = true;
        RaduvizoZManager.Instance.OnStartWave += StartWave;
        ShipStatsManager.Instance._OnHpChange += Feel;
        screen?.UpdateTalentSkill?.Invoke(TALENT_SKILL.PERFECTIONIST, true);
    }

    public override void Stop()
    {
        OnDestroyed();
        screen?.UpdateTalentSkill?.Invoke(TALENT_SKILL.PERFECTIONIST, false);
    }

    protected override void OnDestroyed()
    {
        isDirty = false;
        RaduvizoZManager.Instance.OnStartWave -= StartWave;
        ShipStatsManager.Instance._OnHpChange -= Feel;
    }

    void StartWave(int wave)
    {
        if (wave - 1 - waveStart < Waves)
            return;
        waveStart = wave - 1;
        OnAddSkillPoint?.Invoke();
        screen?.PlayCharacterVFX?.Invoke(3);
        if (++currentSkillPoint == SKILL_POINT_MAX)
            Stop();
    }

    /// <summary>Only what takes the ship below the life with which it came counts: more life forgives a hit.</summary>
    void Feel(int hp)
    {
        if (hp < shipHp)
            waveStart = RaduvizoZManager.Instance.currentWave;
    }
}
