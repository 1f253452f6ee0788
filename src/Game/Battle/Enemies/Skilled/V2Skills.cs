namespace Torvane;

// How strong each behaviour of a V2 enemy is. Times are seconds, distances units.

public class ElectricBarrierSO
{
    public float atkDelay = 1.2f;                 // from the sign to the first strike
    public float atkInterval = 0.6f;              // a strike lasts so long, and so does each pause
    public int atkTime = 3;
    public float stunDur = 0.8f;
}

public class FearSO
{
    public float MaxGrow = 2, AttackInterval = 3.5f, AttackRadius = 1.6f, DebuffDuration = 1.5f;
}

public class FirePillarSO
{
    public float AttackDelay = 1.3f, ExistTime = 4;
}

public class ReinforcementSO
{
    public float SpreadRadius = 1.8f, HpIncrease = 1.5f, BulletSpeedIncrease = 1.2f;
}

public class ShielderSO
{
    public float AttackInterval = 2.5f, AttackRadius = 1.1f;
}

public class TerroristAttackSO
{
    public float IncreaseSizeInterval = 0.5f, AtkDelay = 3, MoveToPlayerDuration = 1, ExplodeRadius = 1.2f;
}

public class WraithSO
{
    public float AttackInterval = 4;
}
