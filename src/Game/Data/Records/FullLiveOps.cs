namespace Torvane;

/// <summary>A live-operation offer as its screen shows it.</summary>
public class FullLiveOps
{
    public string _name;
    public Picture _avatar;
    public SceneObject _obj;
}
