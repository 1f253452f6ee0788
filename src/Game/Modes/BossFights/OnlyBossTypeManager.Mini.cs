/*
 * Shows one mini-boss stage at a time and starts the fight against it. ChangeMiniBossView moves
 * the choice, redraws the labels, buttons and prizes, and lets the portrait slide in through
 * Slide, which the great bosses use as well. Both views therefore share the checkClick lock.
 * ClickPlayMiniBoss tests the conditions again, and then pays and loads through Enter.
 */
namespace Torvane;

// The stages of mini-bosses. The player's stars open them, one after the other.
public partial class OnlyBossTypeManager
{
    const int StarsOfFirst = 40, StarsOfStep = 15;

    public Label txtStage, txtStageCompleted, txtNameMini, txtAboutMini;
    public IconButton btnBackMini, btnNextMini;
    public PriceTag starRequire;
    public Element stageMini;
    public ScrollView rectRewardMini;
    public ItemCell[] rewardMiniBoss = [];
    public MainButton btnPlayMini;

    /// <summary>The chosen stage, from 0.</summary>
    public int indexMiniBossView;

    /// <summary>
    /// The key is the stage from 0, like indexMiniBossView.
    /// </summary>
    readonly Dictionary<int, Portrait> miniBossListView = [];

    /// <summary>The stage to win next, from 1.</summary>
    public static int MiniBossStage => Math.Min(ItemManager.GetMiniBossStage() + 1, MiniBossMode.Bosses);

    /// <summary>What a stage takes: as much as an endless flight. Who has less, but enough for a level, gives all that he has.</summary>
    public static int EnergyOfMini => Math.Clamp(ItemManager.GetPVPEnergy(), ItemManager.costEnergyCampaign, ItemManager.costEnergyEndless);

    /// <summary>
    /// Stage 1 takes 40 stars, and stage 3 takes 40 + 15 * 2 = 70.
    /// </summary>
    public static int RequireStarMini(int stage) => StarsOfFirst + StarsOfStep * (stage - 1);

    public void ClickNextMiniBoss() => ChangeMiniBossView(1);

    public void ClickBackMiniBoss() => ChangeMiniBossView(-1);

    public void ChangeMiniBossView(int change)
    {
        if (checkClick)
            return;
        // Zero opens the view at the stage to win next, turned from a count from 1 into an index
        // from 0.
        if (change == 0)
            indexMiniBossView = MiniBossStage - 1;
        var before = indexMiniBossView;
        indexMiniBossView = Math.Clamp(indexMiniBossView + change, 0, MiniBossMode.Bosses - 1);
        var stage = ItemManager.stageMiniSelect = indexMiniBossView + 1;
        btnBackMini.Host.SetActive(stage > 1);
        btnNextMini.Host.SetActive(stage < MiniBossMode.Bosses);
        txtStage.Text = Text("txt_stage_x", stage);
        txtAboutMini.Text = Text("txt_mini_bosses_about", stage);
        txtStageCompleted.Text = Text("txt_stages_completed", Math.Min(ItemManager.GetMiniBossStage(), MiniBossMode.Bosses), MiniBossMode.Bosses);
        txtNameMini.Text = stage <= MiniBossStage ? NameBossView.listNameNews[indexMiniBossView] : "???";
        var stars = ItemManager.GetAllCurrentStar();
        starRequire.amount.Text = $"{stars} / {RequireStarMini(stage)}";
        starRequire.Host.SetActive(stars < RequireStarMini(stage));
        // Stages already won stay open as long as the stars suffice; one beyond the next stage is
        // closed whatever the stars.
        btnPlayMini.IsClosed = stage > MiniBossStage || starRequire.Host.ActiveSelf;
        for (var i = 0; i < rewardMiniBoss.Length; i++)
            rewardMiniBoss[i].Chosen = i == indexMiniBossView;
        Slide(miniBossListView, before, indexMiniBossView, change, MiniOf(indexMiniBossView));
        // This has to follow MiniOf in the line above, which puts the portrait into the
        // dictionary. A stage not yet reached shows only a silhouette.
        miniBossListView[indexMiniBossView].look = stage <= MiniBossStage ? null : shadow;
        rectRewardMini.GlideTo(rewardMiniBoss[indexMiniBossView].Rect);
    }

    public void ClickPlayMiniBoss()
    {
        var stage = indexMiniBossView + 1;
        // A level's energy is enough to get in, since EnergyOfMini then takes between that and the
        // endless price. The first condition that fails gives the only message.
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
        else if (ItemManager.GetAllCurrentStar() < RequireStarMini(stage))
            ToastManager.Show(Text("msg_not_enough_star"));
        else if (stage > MiniBossStage)
            ToastManager.Show(Text("msg_pass_stage_first", stage - 1));
        else
        {
            ItemManager.stageMiniSelect = stage;
            Sortie.Renew();
            Enter("LoadingMiniBoss", EnergyOfMini);
        }
    }

    /// <summary>Made when it is first seen.</summary>
    Portrait MiniOf(int stage)
    {
        if (miniBossListView.TryGetValue(stage, out var view))
            return view;
        // The picture's number counts on from FirstMiniBoss: stage 0 takes FirstMiniBoss + 1.
        stageMini.Add(view = Portrait.OfBoss($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + stage + 1}-1", 420, 300));
        return miniBossListView[stage] = view;
    }
}
