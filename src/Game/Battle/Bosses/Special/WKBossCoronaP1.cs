namespace Torvane;

/// <summary>The phase in which a boss opens its eyes. It turns to the ship from then on, and its jets are weaker but more agile.</summary>
public class WKBossCoronaP1 : Component
{
    public BossMinimove miniMove;
    public SceneObject hpBar;
    public WKJetSpawner spawner;
    public WKBaseModule[] eyes = [];
    public float hpMultEye = 0.85f, hpMultMinion = 0.9f;
    public float snapTurnMult = 2, normalTurnMult = 2;

    protected override void OnEnabled()
    {
        miniMove.On = true;
        hpBar.SetActive(true);
        WKMinigame_ConvoyDefense.instance?.Host.SetActive(false);
        spawner.maxHp *= hpMultMinion;
        spawner.normalTurnRate *= normalTurnMult;
        spawner.snapTurnRate *= snapTurnMult;
        foreach (var eye in eyes)
        {
            eye.maxHp *= hpMultEye;
            eye.health = eye.maxHp;
        }
    }
}
