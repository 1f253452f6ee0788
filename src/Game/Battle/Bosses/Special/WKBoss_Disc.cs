namespace Torvane;

/// <summary>
/// A boss with several faces on one disc. The one in front fires its set of shots; then the disc rests, turns another face that is still alive
/// to the front, and fires from all sides meanwhile. Its clips begin that with <see cref="PlayShotSet"/> and end it with <see cref="Die"/>.
/// </summary>
public class WKBoss_Disc : Component
{
    const float Quarter = 90, SettleTime = 0.1f, DeathTurn = 0.5f;

    public WKBossController owner;
    public List<WKBossShotSet> mainShotSets = [];  // a face each; face n is in front when the disc has turned n quarters to the right
    public List<WKBossShotSet> bufferShotSets = []; // fire at the start of every turn
    public Transform rotContainer;                 // what turns
    public float rotDuration = 8;                  // seconds of a turn
    public bool useRotSpeed;                       // the same speed for every turn, instead of the same time
    public float roundRotation = 450;              // degrees in that time, then
    public float rotSpeed = 8;                     // what that came to
    public float restDuration = 1;                 // before a turn and after it
    public bool canRev;                            // looks for the next face to both sides
    public int curRound;                           // the face in front
    public float curRotation;
    public bool isRev;

    Tween twn;

    public void PlayShotSet()
    {
        owner.animEvent.OnShotSwitchTo();
        GetCurrentShotSet().Play(OnCompletePlayShotSet);
    }

    public void OnCompletePlayShotSet() => Run(GoToNextRound());

    public WKBossShotSet GetCurrentShotSet() => mainShotSets[curRound];

    /// <summary>The next face with a part that lives; the present one, if there is no other.</summary>
    public int GetNextAlive(bool isRev)
    {
        var count = mainShotSets.Count;
        for (var step = 1; step < count; step++)
        {
            var face = (curRound + (isRev ? count - step : step)) % count;
            if (mainShotSets[face].GetFirstAlive() >= 0)
                return face;
        }
        return curRound;
    }

    public void FireBuffers()
    {
        foreach (var set in bufferShotSets)
            set.Play(null);
    }

    public void OnCompleteRotation()
    {
        After(SettleTime, () => owner.animEvent.OnSetRotSpeedMult(1));
        After(restDuration, PlayShotSet);
    }

    /// <summary>Turns upright and is gone.</summary>
    public void Die()
    {
        HaltAll();
        CancelAll();
        owner.animEvent.OnSetRotSpeedMult(1);
        twn.Stop();
        twn = rotContainer.LocalTurnTo(0, DeathTurn).With(Ease.InOutQuad).Then(OnCompleteDie);
    }

    public void OnCompleteDie() => Host.SetActive(false);

    IEnumerator<Wait> GoToNextRound()
    {
        yield return Wait.Frame;
        if (twn.Running)
            yield break;
        yield return restDuration;
        owner.animEvent.OnSetRotSpeedMult(0);
        isRev = canRev && Rand.Value > 0.5f;
        curRound = GetNextAlive(isRev);
        Log.Info("to index: " + curRound);
        twn.Stop();
        curRotation = WithFullTurn(rotContainer.LocalRotation, curRound * -Quarter);
        var seconds = rotDuration;
        if (useRotSpeed)
        {
            rotSpeed = roundRotation / rotDuration;
            seconds = MathF.Abs(curRotation - rotContainer.LocalRotation) / rotSpeed;
        }
        twn = rotContainer.SpinTo(curRotation, seconds).With(Ease.InOutQuad).Then(OnCompleteRotation);
        FireBuffers();
    }

    /// <summary>The shorter way there, and once all round besides. Half a turn goes to either side.</summary>
    static float WithFullTurn(float from, float to)
    {
        var way = WKUtils.ShortWay(to - from);
        if (MathF.Round(MathF.Abs(way)) == 180)
            way = Rand.Value < 0.5f ? -180 : 180;
        return from + way + (way > 0 ? 360 : -360);
    }
}
