/*
 * Adds switches to the boss controller that start switched on, and one list shared by all
 * controllers.
 */
namespace Torvane;

public partial class WKBossController
{
    public bool canTakeDamage = true, actionsEnabled = true;

    public void SetHP_BossWorld(float currentHP, float totalHP) { }

    public void SetDmgTakenMult(float mult) { }

    public void SetLarva() { }

    public static readonly List<WKBossController> instances = [];

    public bool hasPvpSkills;
}
