namespace Torvane.TZScript;

/// <summary>Lays the eggs of drones, and ties every two that rest together with a beam.</summary>
public sealed class TZConnectorManager : Component
{
    const int Eggs = 3, Most = 9;
    const float Apart = 0.5f, Health = 20000;

    public Template drone, line;
    public Transform rootDrones, rootLines;
    public List<Transform> connectStartPos = [];
    public Stack<Transform> connectEndPos = new(); // the anchors that nobody holds
    public Dictionary<TZDroneEgg, Dictionary<TZDroneEgg, TZLineConnect>> mDroneList = []; // each beam stands under both of its drones
    public Queue<TZLineConnect> mInactiveLineList = new();
    public Queue<TZDroneEgg> mInactiveDroneList = new();

    /// <summary>Everything is done so many times as fast where the campaign is harder.</summary>
    public static int Haste => GameManager.difficultLevelCampaign + 1;

    public void SpawnDrone()
    {
        for (var left = mDroneList.Count <= Most ? Eggs * Haste : 1; left > 0; left--)
        {
            if (!mInactiveDroneList.TryDequeue(out var egg))
                egg = drone.Make<TZDroneEgg>(parent: rootDrones);
            egg.mEnemy.maxHp = egg.mEnemy.hp = Math.Clamp(GameManager.Instance.playTime / 10f, 1, 2.5f) * Health;
            egg.Transform.Position = Transform.Position + new Vector2(Rand.Range(0, Apart), Rand.Range(0, Apart));
            egg.manager = this;
            egg.ChangeState(DroneState.Egg);
            egg.Host.SetActive(true);
            SoundManager.instance.PlaySoundFx("Bounce", 1, 0.3f);
        }
    }

    /// <summary>Takes it out of the fight; the next egg may be this one.</summary>
    public void DeactiveDrone(TZDroneEgg drone)
    {
        DisableConnect(drone);
        drone.Host.SetActive(false);
        mDroneList.Remove(drone);
        if (!mInactiveDroneList.Contains(drone))
            mInactiveDroneList.Enqueue(drone);
    }

    /// <summary>Ties it to all others that rest.</summary>
    public void EnableConnect(TZDroneEgg current)
    {
        if (!mDroneList.TryGetValue(current, out var links))
            links = mDroneList[current] = [];
        foreach (var (other, theirs) in mDroneList)
        {
            if (other == current || other.currentState == DroneState.Egg || other.isMoving || links.ContainsKey(other))
                continue;
            if (!mInactiveLineList.TryDequeue(out var beam))
                beam = line.Make<TZLineConnect>(parent: rootLines);
            beam.SetTarget(current.mTrans, other.mTrans);
            beam.Host.SetActive(true);
            links[other] = theirs[current] = beam;
        }
    }

    public void DisableConnect(TZDroneEgg current)
    {
        if (!mDroneList.TryGetValue(current, out var links))
            return;
        foreach (var (other, beam) in links)
        {
            mDroneList[other].Remove(current);
            beam.Host.SetActive(false);
            mInactiveLineList.Enqueue(beam);
        }
        links.Clear();
    }

    protected override void OnWake()
    {
        foreach (var anchor in connectStartPos)
            connectEndPos.Push(anchor);
    }
}
