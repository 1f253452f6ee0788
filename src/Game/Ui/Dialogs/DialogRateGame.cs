namespace Torvane;

/// <summary>Asks the player how he likes the game. Once he has answered it asks no more; whoever only closes it goes on as well.</summary>
public partial class DialogRateGame : SingletonPopup<DialogRateGame>
{
    const int Stars = 5;
    const float Thanks = 0.1f;

    /// <summary>Two buttons instead of the stars: whoever is asked early has seen little to weigh yet.</summary>
    public bool isFeature;

    public SceneObject groupStar, groupButton;
    public Icon[] imgStar = new Icon[Stars];
    public int starRate;

    /// <summary>What comes after it.</summary>
    public Action RateAction;

    public static void Show(Action OnRateAction)
    {
        const int LastEarly = 4;
        var ui = Instance;
        ui.isFeature = GameManager.levelScene <= LastEarly;
        ui.groupButton.SetActive(ui.isFeature);
        ui.groupStar.SetActive(!ui.isFeature);
        ui.RateAction = OnRateAction;
        ui.Open();
    }

    public void ClickStar(int star)
    {
        if (starRate > 0)
            return;
        starRate = star;
        Light(star);
        Run(Close());
    }

    public override void Hide() => Answer(RateAction);

    /// <summary>Lights the stars up to the one under the pointer.</summary>
    void Light(int stars)
    {
        for (var i = 0; i < imgStar.Length; i++)
            imgStar[i].Set(i < stars ? "star" : "star-empty");
    }

    IEnumerator<Wait> Close()
    {
        const int Best = 5;
        yield return Wait.Real(Thanks);
        Hide(() =>
        {
            WKEncryptedData.SetInt("RateGame", 1);
            RateAction?.Invoke();
            if (starRate == Best && ServiceSettings.Instance.store != "")
                Links.Open(ServiceSettings.Instance.store);
        });
    }
}
