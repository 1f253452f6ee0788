/*
 * Spits volleys of minis from the pool while the battle mode allows breeding. OnEnabled works out
 * the number of volleys and starts Spit, which records each mini in miniList. OnDisabled goes
 * through that list and sends back those that still exist.
 */
namespace Torvane;

/// <summary>Spits out small ones of its kind. They go with it.</summary>
public class HeroEnemyMouth : Component
{
    public int typeMouth = 1;
    public Transform posSpawn;
    public int numMini = 2;                // in one volley
    public int maxMini = 6;                // in all
    public Animator anim;
    public int timeSpawn;
    public float countSpawn;
    public List<HeroEnemyMouthMini> miniList = [];

    string Mini => typeMouth switch { 1 => "HeroEnemyMouthMini", 2 => "HeroEnemyMouthMini2", _ => "HeroEnemyMouthMini3" };

    static bool IsIdle => !BattleMode.Current.May(EnemyTrick.Breed);

    protected override void OnEnabled()
    {
        if (IsIdle)
            return;
        miniList = [];
        // Whole volleys only: 6 / 2 gives 3, and 7 / 2 gives 3 as well. Zero numMini is caught
        // here because the integer division would throw. Spit tests after its volley, so 0 still
        // means one pass.
        timeSpawn = numMini == 0 ? 0 : maxMini / numMini;
        countSpawn = 0;
        Run(Spit());
    }

    protected override void OnDisabled()
    {
        if (IsIdle || Scenes.Unloading)
            return;
        foreach (var mini in miniList)
            if (mini != null)
                mini.BeDestroy();
    }

    IEnumerator<Wait> Spit()
    {
        do
        {
            yield return 3;
            anim.Pull("isAttack");
            yield return 1;
            for (var i = 0; i < numMini; i++)
                if (PoolUtils.Spawn<HeroEnemyMouthMini>(Mini, posSpawn.Position) is { } mini)
                    miniList.Add(mini);
            countSpawn++;
        }
        while (countSpawn < timeSpawn);
    }
}
