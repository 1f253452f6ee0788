namespace Torvane;

/// <summary>Turns a gun or a head towards the ship, no faster and no farther than it can, and back to rest.</summary>
public class WKModuleAim : Component
{
    public bool aimOnStart;
    public float minAngle = -15, maxAngle = 60; // of the local angle; 0 is no limit
    public float trackSpeed = 180;         // degrees a second; 0 is at once
    public float trackSpeedMult = 1;
    public float recoverTime = 1;
    public float offset;

    public float toAngle, curAngle, myAngle;
    public bool isAiming;

    Tween twn;

    public void StartAim()
    {
        if (!On)
            return;
        twn.Stop();
        isAiming = true;
    }

    public void StopAim()
    {
        isAiming = false;
        twn = Transform.LocalTurnTo(0, recoverTime);
    }

    protected override void OnBegin()
    {
        if (aimOnStart)
            StartAim();
    }

    protected override void OnFrame()
    {
        if (!isAiming || GameManager.state != GameManager.State.Playing || PlayerController.Instance == null)
            return;
        toAngle = QorUtil.GetZangleFromTwoPosition(Transform, PlayerController.Instance.Transform) + offset;
        myAngle = Transform.Rotation;
        var left = WKUtils.ShortWay(toAngle - myAngle);
        var most = trackSpeed > 0 ? trackSpeed * trackSpeedMult * Time.Delta : 180;
        curAngle = myAngle + Math.Clamp(left, -most, most);
        Transform.Rotation = curAngle;
        var local = WKUtils.ShortWay(Transform.LocalRotation);
        if (local >= 0 && maxAngle != 0 && local > maxAngle)
            Transform.LocalRotation = maxAngle;
        else if (local < 0 && minAngle != 0 && local < minAngle)
            Transform.LocalRotation = minAngle;
    }
}
