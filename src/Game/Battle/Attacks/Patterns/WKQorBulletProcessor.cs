namespace Torvane;

/// <summary>What a shot does to each of its bullets besides, shared by several shots.</summary>
public class WKQorBulletProcessor
{
    public virtual void Process(SceneObject bullet, QorBaseShot shot) { }
}
