namespace Torvane;

/// <summary>Lights a red dot while an achievement can be claimed.</summary>
public class AchivementNotiController : Component
{
    public SceneObject noti;
    public bool isActiveNoti;

    protected override void OnBegin() => noti.SetActive(isActiveNoti = AchivermentManager.CheckNoti());
}
