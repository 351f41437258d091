using Duzoru.EventHandler.Help;
using Duzoru.Model.Help;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Help
{
    /// <summary>A line of the help. It knows no scene: whoever understands it hears of its tap.</summary>
    public sealed class HelpItem : BaseButton<IHelpItemButtonEventHandler>
    {
        HelpMstModel? helpMstModel;

        [Authored] Text helpItemTitle = null!;
        [Authored] Node movieIconImage = null!;
        [Authored(Optional = true)] HelpEmblem? emblem;

        public void Init(HelpMstModel model)
        {
            helpMstModel = model;
            helpItemTitle.Content = model.Title ?? "";
            emblem?.Show(model.MainCategoryId);
            if (!string.IsNullOrEmpty(model.ResourceName)) movieIconImage.Active = true;
        }

        /// <summary>Fills a list with copies of this line, and shows it.</summary>
        public void CopyFor(IEnumerable<HelpMstModel> models, Node list)
        {
            foreach (var model in models) Node.Copy(list).Get<HelpItem>()!.Init(model);
            list.Active = true;
        }

        public override void Execute(IHelpItemButtonEventHandler controller)
        {
            if (helpMstModel != null) controller.OnHelpItemButtonClick(helpMstModel);
        }
    }
}

namespace Duzoru.EventHandler.Help
{
    public interface IHelpItemButtonEventHandler
    {
        void OnHelpItemButtonClick(HelpMstModel helpMstModel);
    }
}
