/*
 * Takes pattern bullets back by deactivating them, through one shared instance that is created
 * when first asked for.
 */
namespace Torvane;

/// <summary>The pool of the pattern kit.</summary>
[StandIn]
public partial class QorObjectPool : Component
{
    static QorObjectPool instance;

    public static QorObjectPool Instance => instance != null ? instance : instance = Singletons.Create<QorObjectPool>(nameof(QorObjectPool));

    public void ReleaseGameObject(SceneObject bullet) => bullet.SetActive(false);
}
