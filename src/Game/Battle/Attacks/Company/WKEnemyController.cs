namespace Torvane;

/// <summary>An enemy that knows its phase, for those who ask.</summary>
public class WKEnemyController : Enemy
{
    public int[] phases = [], skills = [];
    public int currentPhase, currentSkill;

    public void ChangePhase(int phase) => currentPhase = phase;
}
