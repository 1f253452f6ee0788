/*
 * Runs a target that ends in one of two ways: enough hits, or no mines left. The mine count is
 * kept in UIGameplay; OnBegin fills it and OnFrame polls it for zero. Both ways lead to End, which
 * destroys parentCircle, while OnDestroyed takes the mines away and puts the trap host back as it
 * was.
 */
namespace Torvane;

/// <summary>A target in place of an enemy: the ship throws mines at it, ten in all, and five must hit. It does not wait for ever.</summary>
public class HeroCircle : Component
{
    const int Mines = 10;
    const float Patience = 25;

    public Transform circleTrans;
    public SceneObject parentCircle, fxDie, flash, flash2;
    public SceneObject[] hpBar = [], laser = [];
    public int totalHP;
    public int baseHP = 5;
    public bool isAttack;                  // the mines are used up

    bool hadTraps;

    protected override void OnBegin()
    {
        totalHP = baseHP;
        if (UIGameplay.instance != null)
        {
            UIGameplay.instance.numBulletCircle = Mines;
            UIGameplay.instance.ActiveBulletCircle(true);
        }
        if (GameManager.Instance is { trapManager: { } traps })
        {
            // Remembered so that OnDestroyed switches the trap host off only if it was off before.
            hadTraps = traps.Host.Active;
            traps.Host.SetActive(true);
        }
        // Running out of time only zeroes the count; OnFrame then sees the zero and ends the
        // target as if the last mine had been used.
        After(Patience, static () => Disarm());
    }

    protected override void OnFrame()
    {
        if (isAttack || totalHP < 1 || UIGameplay.instance is not { numBulletCircle: 0 })
            return;
        isAttack = true;
        circleTrans.ScaleTo(0.5f, 1.5f).Then(() => circleTrans.ScaleTo(2, 1).Then(() => Run(End())));
    }

    protected override void OnDestroyed()
    {
        if (Scenes.Unloading)
            return;
        Disarm();
        if (!hadTraps && GameManager.Instance is { trapManager: { } traps })
            traps.Host.SetActive(false);
    }

    protected override void OnContactEnter(Collider other)
    {
        if (other.Host.Tag != HeroMineCircle.Tag)
            return;
        HeroMineCircle.Burst(other.Transform, "Explosion");
        if (totalHP == 0)
            return;
        // From 5, the first hit hides hpBar[4] and shows laser[3]; the fifth hides hpBar[0] and
        // runs End. So hpBar needs baseHP entries, and laser one fewer.
        hpBar[--totalHP].SetActive(false);
        flash.SetActive(true);
        if (totalHP > 0)
            laser[totalHP - 1].SetActive(true);
        else
            Run(End());
    }

    static void Disarm()
    {
        if (UIGameplay.instance == null)
            return;
        UIGameplay.instance.numBulletCircle = 0;
        UIGameplay.instance.ActiveBulletCircle(false);
    }

    IEnumerator<Wait> End()
    {
        yield return 0.5f;
        flash2.SetActive(true);
        fxDie.SetActive(true);
        yield return 0.9f;
        parentCircle.Destroy();
    }
}
