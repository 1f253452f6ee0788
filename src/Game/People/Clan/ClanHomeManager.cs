namespace Torvane;

/// <summary>The way back to the clan's page, which lies over the home screen.</summary>
public sealed class ClanHomeManager : Singleton<ClanHomeManager>
{
    [Scene("ClanHome")]
    static IEnumerable<SceneObject> Build() => [new("Way") { new ClanHomeManager() }];

    protected override void OnBegin() => After(0, static () => new PlaceTab("clan", "btn_clan", PavoRequestBehaviour.InitClan) { Scene = "Home" }.Press());

    public void BackAction() => WaitScene.LoadScene("Home");
}
