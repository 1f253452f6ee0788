/*
 * Drives a pair of enemies from one group object. Come and Attack run side by side from OnBegin:
 * one flies the group in, the other loops through warning, pinch, strike and parting. OnFrame
 * watches for a twin that is gone; the first loss ends the joint attack for good and turns the
 * survivor loose, and once both are gone the wave is sent on and the group destroyed.
 */
namespace Torvane;

/// <summary>Two of a pair, joined by lightning, which pinch the field and strike between them. One alone is an enemy like others.</summary>
public class MiniBossTwin : Component
{
    const float Apart = 3, Gap = 0.65f, FlyIn = 2, Pinch = 1, Holds = 2;

    public SceneObject lineThunder;
    public LineRenderer lineAttack1, lineAttack2;
    public ThunderEffect thunderAttack1, thunderAttack2;
    public SceneObject[] signs = [];       // tell where they will strike
    public Transform groupTrans, enemy1, enemy2;
    public float delaySpawn = 0.5f;
    public float timeDelayAttack = 2.5f;
    public float posStart = 3;
    public float randomX;
    public bool isCheck;                   // one of them is gone
    public Enemy enemyObj1, enemyObj2;

    public bool isUnderEmp => enemyObj1 != null && enemyObj1.curEmpDur > 0 || enemyObj2 != null && enemyObj2.curEmpDur > 0;

    protected override void OnBegin()
    {
        (enemyObj1, enemyObj2) = (enemy1.Host.GetEnemy(true), enemy2.Host.GetEnemy(true));
        MiniBossBase.Strengthen(enemyObj1);
        // Copied after Strengthen, so that both twins begin with the same strengthened hp.
        enemyObj2.hp = enemyObj1.hp;
        Run(Come());
        Run(Attack());
    }

    protected override void OnFrame()
    {
        bool isFirstGone = enemy1 == null, isSecondGone = enemy2 == null;
        // isCheck lets this block run once. If both go in the same frame, nobody is left to break
        // loose.
        if (!isCheck && (isFirstGone || isSecondGone))
        {
            EndStrikes();
            lineThunder.SetActive(false);
            // Attack moves both twins without asking whether they are there, so its loop must not
            // outlive either.
            HaltAll();
            isCheck = true;
            if (!(isFirstGone && isSecondGone))
                BreakLoose((isFirstGone ? enemy2 : enemy1).Host);
        }
        if (!isFirstGone || !isSecondGone)
            return;
        PhaseWave.Send(groupTrans.Position);
        Host.Destroy();
    }

    /// <summary>Nothing holds the other one at the edge any more.</summary>
    static void BreakLoose(SceneObject survivor)
    {
        // The 1.1 here is just over the one second that a sideways move by Attack or Spread takes.
        survivor.Add(MiniBossKit.Hops(Pinch + 0.1f));
        survivor.Add(MiniBossKit.Held("Rage", MiniBossKit.Repeating(BossAttacks.Burst("", 12).Shot(), 4, first: 2)));
        SoundManager.instance.PlaySoundFx("Boss Roar");
    }

    IEnumerator<Wait> Come()
    {
        yield return delaySpawn;
        lineThunder.SetActive(true);
        // Delay and flight take 0.5 + 2 = 2.5 seconds, as long as timeDelayAttack, so a change to
        // one shifts the arrival against the first attack.
        groupTrans.MoveYTo(posStart, FlyIn).Then(Spread);
    }

    IEnumerator<Wait> Attack()
    {
        while (true)
        {
            randomX = Rand.Range(-Apart, Apart);
            yield return timeDelayAttack;
            // The second place lies 0.65 towards the middle, which keeps it inside the field: 2
            // gives 1.35, and -2 gives -1.35.
            var other = randomX >= 0 ? randomX - Gap : randomX + Gap;
            Warn(randomX, other);
            enemy1.MoveXTo(randomX, Pinch).Then(() => Strike(thunderAttack1, lineAttack1));
            enemy2.MoveXTo(other, Pinch).Then(() => Strike(thunderAttack2, lineAttack2));
            yield return Pinch + Holds;
            EndStrikes();
            Spread();
        }
    }

    void Spread()
    {
        if (enemy1 != null)
            enemy1.MoveXTo(-Apart, Pinch);
        if (enemy2 != null)
            enemy2.MoveXTo(Apart, Pinch);
    }

    void Strike(ThunderEffect thunder, LineRenderer line)
    {
        // This runs a second after the move was ordered, so the pair may have been broken or
        // stunned since. The stun is looked at only here; one that comes later does not end the
        // strike.
        if (isCheck || isUnderEmp || thunder == null)
            return;
        thunder.Host.SetActive(true);
        // EndStrikes takes the points away, so each strike has to bring both back.
        line.Count = 2;
        thunder.Setup(thunder.m_StartObject.Transform.Position, thunder.m_EndObject.Transform.Position);
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_TWIN_LASER, 1, 0);
    }

    /// <summary>Shows a sign at each of these places, and hides the others.</summary>
    void Warn(params ReadOnlySpan<float> places)
    {
        for (var i = 0; i < signs.Length; i++)
        {
            signs[i].SetActive(i < places.Length);
            if (i < places.Length)
                signs[i].Transform.Position = new(places[i], groupTrans.Position.Y);
        }
    }

    void EndStrikes()
    {
        // With no places given, this hides all the signs.
        Warn();
        foreach (var thunder in new[] { thunderAttack1, thunderAttack2 })
            if (thunder != null)
                thunder.Host.SetActive(false);
        lineAttack1.Count = lineAttack2.Count = 0;
    }
}
